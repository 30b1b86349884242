import type { PictureSource } from '../images/Picture';

/** A row that opens something. */
export class CommonArrowItem {
  constructor(
    readonly title: string,
    readonly action: () => void,
    /** Draws the icon in the colour of the text. */
    readonly applyTintColor: boolean = true,
    readonly image?: PictureSource,
    readonly subTitle?: string,
  ) {}
}
