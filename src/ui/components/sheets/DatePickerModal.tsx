import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { unixDateFormatter, unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import { getLocalizedValueFor } from '../../../localization/localize';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { DatePicker, isDialogue } from '../../../platform/DatePicker';
import type { DatePickerMode } from '../../../platform/datePickerTypes';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { CallToActionWithShadow, CallToActionWithShadowType } from '../buttons/CallToActionWithShadow';
import { Text } from '../Text';
import { DynamicModal } from './DynamicModal';

type DatePickerModalProps = {
  isVisible: boolean;
  title: string;
  /** A calendar day at midnight UTC, or a moment on the device's clock. */
  mode?: DatePickerMode;
  /** Where the picker opens, in unix seconds; the nearest day within the limits. */
  value: number;
  earliest?: number;
  latest?: number;
  onConfirm: (value: number) => void;
  /** Also called on a tap beside the picker and by the back button. */
  onCancel: () => void;
};

/** Picks a date. Its owner hides it after both answers. */
export function DatePickerModal({ isVisible, ...props }: DatePickerModalProps) {
  if (isDialogue) {
    return isVisible && <PickerDialogue {...props} />;
  }
  return (
    <DynamicModal
      isVisible={isVisible}
      // A wheel is turned by the same drag that would move the sheet.
      isDraggable={false}
      hasButtons
      style={styles.sheet}
      modalHandleStyle={styles.handle}
      onClose={props.onCancel}
    >
      <PickerSheet {...props} />
    </DynamicModal>
  );
}

type PickerProps = Omit<DatePickerModalProps, 'isVisible'>;

const DAY_IN_SECONDS = 24 * 60 * 60;

function getPickerProps({ mode = 'date', title, value, earliest, latest }: PickerProps) {
  const day = mode === 'date' ? toMidnight(value) : value;
  return {
    mode,
    title,
    value: Math.max(earliest ?? -Infinity, Math.min(latest ?? Infinity, day)),
    earliest,
    latest,
    locale: localizedTranslationRepository.getCurrentDeviceLocale(),
    confirmLabel: getLocalizedValueFor('flights_app.travellers.confirm.confirm'),
    cancelLabel: getLocalizedValueFor('flights_app.alert.cancel'),
  };
}

/** Pickers keep the time of day of where they opened. */
const toMidnight = (seconds: number) => Math.floor(seconds / DAY_IN_SECONDS) * DAY_IN_SECONDS;

function PickerDialogue(props: PickerProps) {
  const { mode = 'date', onConfirm, onCancel } = props;
  const confirm = (value = props.value) => onConfirm(mode === 'date' ? toMidnight(value) : value);
  return <DatePicker {...getPickerProps(props)} onChange={confirm} onDismiss={onCancel} />;
}

function PickerSheet(props: PickerProps) {
  const { onConfirm, onCancel } = props;
  const { value, ...pickerProps } = getPickerProps(props);
  const { mode, title, earliest, latest, confirmLabel, cancelLabel } = pickerProps;
  const [picked, setPicked] = useState<number | undefined>(value);
  const format = (date: number) =>
    (mode === 'date' ? unixDateFormatterUtc : unixDateFormatter).formatToDayMonthInWordsYear(date);

  return (
    <View style={styles.content}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <DatePicker {...pickerProps} value={picked ?? value} onChange={setPicked} onDismiss={onCancel} />
      {picked === undefined && earliest !== undefined && latest !== undefined && (
        <Text aria-live="polite" style={styles.limits}>{`${format(earliest)} – ${format(latest)}`}</Text>
      )}
      <View style={styles.buttons}>
        <CallToActionWithShadow
          title={cancelLabel}
          type={CallToActionWithShadowType.light}
          containerStyle={styles.button}
          testID="DatePickerCancel"
          onPress={onCancel}
        />
        <CallToActionWithShadow
          title={confirmLabel}
          disabled={picked === undefined}
          containerStyle={styles.button}
          testID="DatePickerConfirm"
          onPress={() => picked !== undefined && onConfirm(mode === 'date' ? toMidnight(picked) : picked)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: Color.gray0,
  },
  handle: {
    opacity: 0,
  },
  content: {
    gap: LayoutDimensions.spacing4x,
    paddingTop: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
  limits: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.center,
    Color.danger500,
  ),
  buttons: {
    flexDirection: 'row',
    gap: LayoutDimensions.spacing3x,
    marginTop: LayoutDimensions.spacing2x,
  },
  button: {
    flex: 1,
  },
});
