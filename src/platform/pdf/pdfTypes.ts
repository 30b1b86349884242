export type PdfProps = {
  /** "data:application/pdf;base64,…" */
  source: string;
  /** Tells the size of the first page in points. */
  onLoad(page: { width: number; height: number }): void;
  /** Which page is in front, counted from 1. */
  onPage(page: number, pages: number): void;
  onError(error: unknown): void;
};
