import { Color } from '../../ui/tokens/color';

/** Fills its track to the given part, from 0 to 1. The browser moves it, while the script thread is busy. */
export function ProgressFill({ progress }: { progress: number }) {
  return <div style={{ ...fill, transform: `translateX(${100 * (progress - 1)}%)` }} />;
}

const fill = {
  height: '100%',
  borderRadius: 3,
  backgroundColor: Color.gray0,
  transition: 'transform 500ms ease-in-out',
};
