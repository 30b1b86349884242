import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { announce } from '../../platform/announce';

export type AnnouncementProps = {
  text: string | undefined;
  /** Off for what is read in its place: only its changes are told. */
  isNew?: boolean;
};

/**
 * Stands in every live region (`aria-live`), which iPhones don't know, and has them say its text when it appears and
 * when it changes. `Text` brings its own.
 */
export function Announcement({ text, isNew = true }: AnnouncementProps) {
  const known = useRef(isNew ? undefined : text);
  const navigation = useContext(NavigationContext);
  const tell = useEffectEvent(() => {
    const isKnown = text === known.current;
    known.current = text;
    // What changes on a covered screen is read on the way back.
    if (text && !isKnown && navigation?.isFocused() !== false) {
      announce(text);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each text is told once
  useEffect(() => tell(), [text]);
  return null;
}
