import type { PictureSource } from '../../../ui/components/images/Picture';

/** A way to help, as a row. Its texts are translated. */
export type SupportItem = {
  title: string;
  subTitle?: string;
  image?: PictureSource;
  /** Draws the icon in the colour of the text. */
  applyTintColor: boolean;
  action: () => void;
};
