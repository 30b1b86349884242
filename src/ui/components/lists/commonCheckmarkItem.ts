export enum CommonCheckmarkType {
  /** A bare check mark on selected rows, nothing on the others. */
  onlyCheckMark = 0,
  /** A check box on every row. */
  boxedCheckmark = 1,
}

/** A row of a choice. `item` is the caller's value, handed back on a press. */
export class CommonCheckmarkItem<T = unknown> {
  constructor(
    readonly title: string,
    readonly selected: boolean,
    readonly item: T,
    readonly description?: string,
    readonly disabled?: boolean,
  ) {}
}

export class CommonCheckmarkItemWithIcon<T = unknown> {
  constructor(
    readonly title: string,
    readonly selected: boolean,
    readonly imageUrl: string,
    readonly item: T,
  ) {}
}
