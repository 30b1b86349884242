import type { ReactElement } from 'react';
import { CommonBoxedCheckMark } from './CommonBoxedCheckMark';
import { CommonCheckmark } from './CommonCheckmark';
import { CommonCheckmarkType } from './commonCheckmarkItem';

/** What shows the choice at the end of a row. */
export function getCommonCheckmarkItem(type: CommonCheckmarkType, selected: boolean): ReactElement | null {
  switch (type) {
    case CommonCheckmarkType.onlyCheckMark:
      return <CommonCheckmark selected={selected} />;
    case CommonCheckmarkType.boxedCheckmark:
      return <CommonBoxedCheckMark selected={selected} />;
    default:
      return null;
  }
}

/** How a row with that mark behaves for a screen reader. */
export function getCheckmarkRole(type: CommonCheckmarkType): 'radio' | 'checkbox' {
  return type === CommonCheckmarkType.boxedCheckmark ? 'checkbox' : 'radio';
}
