/** An address in its parts, as the phone itself reads them. A pattern is easily misled about the host. */
export function readAddress(address: string): URL | undefined {
  return URL.canParse(address) ? new URL(address) : undefined;
}
