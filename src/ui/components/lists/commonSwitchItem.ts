import type { PictureSource } from '../images/Picture';

export class CommonSwitchItemWithIcon {
  constructor(
    readonly title: string,
    readonly value: boolean,
    readonly icon?: PictureSource,
  ) {}
}
