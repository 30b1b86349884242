import { Color } from '../../../ui/tokens/color';

/** Lays an `ActionItem` flat on its card. */
export const flatActionItem = { paddingHorizontal: 0, borderRadius: 0, backgroundColor: Color.gray0 };
