/** Saves data as a file in the browser's downloads. */
export function downloadInBrowser(data: Blob, name: string): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(data);
  link.download = name;
  link.click();
  // The browser reads the address after this call has ended.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
