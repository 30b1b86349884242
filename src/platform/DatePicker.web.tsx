import { type CSSProperties, type KeyboardEvent, useRef } from 'react';
import { Color } from '../ui/tokens/color';
import { FontFamily } from '../ui/tokens/fonts';
import { LayoutDimensions } from '../ui/tokens/layoutDimensions';
import { type DatePickerMode, type DatePickerProps, toDate, toSeconds } from './datePickerTypes';

/** Whether it is a dialogue with a title and buttons, or has to be put into one. */
export const isDialogue = false;

const MINUTE_IN_MILLISECONDS = 60_000;

/** "2027-03-07", or "2027-03-07T18:30" on the device's clock. */
function toText(mode: DatePickerMode, seconds: number | undefined): string | undefined {
  if (seconds === undefined) {
    return undefined;
  }
  const date = toDate(seconds);
  if (mode === 'date') {
    return date.toISOString().slice(0, 'YYYY-MM-DD'.length);
  }
  const asUtc = new Date(date.getTime() - date.getTimezoneOffset() * MINUTE_IN_MILLISECONDS);
  return asUtc.toISOString().slice(0, 'YYYY-MM-DDTHH:mm'.length);
}

/** The browser's own field for dates. It also takes typed digits, which may lie outside the limits. */
export function DatePicker({ mode, value, earliest, latest, title, onChange }: DatePickerProps) {
  const didEscapeGoDown = useRef(false);
  // Chromium's own calendar takes the Escape that closes it, and leaves the page to hear the key held and come up.
  const keepEscapeFromSheet = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.repeat) {
      if (event.type === 'keyup' && !didEscapeGoDown.current) {
        event.stopPropagation();
      }
      didEscapeGoDown.current = event.type === 'keydown';
    }
  };
  return (
    <input
      type={mode === 'date' ? 'date' : 'datetime-local'}
      // Given anew while the traveller types, the value would take back a half entered date.
      defaultValue={toText(mode, value)}
      min={toText(mode, earliest)}
      max={toText(mode, latest)}
      aria-label={title}
      style={style}
      data-testid="DatePicker"
      onKeyDown={keepEscapeFromSheet}
      onKeyUp={keepEscapeFromSheet}
      onChange={({ target }) =>
        // A text with a time is read on the device's clock, one without it in UTC.
        onChange(target.value && target.validity.valid ? toSeconds(new Date(target.value)) : undefined)
      }
    />
  );
}

const style: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: LayoutDimensions.spacing14x,
  padding: `0 ${LayoutDimensions.spacing4x}px`,
  border: `1px solid ${Color.gray800}`,
  borderRadius: 8,
  outline: 'none',
  backgroundColor: Color.gray0,
  color: Color.gray800,
  fontFamily: `${FontFamily.ubuntuRegular}, sans-serif`,
  fontSize: LayoutDimensions.spacing4x,
};
