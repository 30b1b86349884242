/** The element at the left of a header that leaves the screen. */
export enum HeaderBackType {
  arrow = 0,
  cross = 1,
  cancel = 2,
}
