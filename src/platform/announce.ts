/** Browsers and Android read live regions to whoever can't see them. */
export function announce(_text: string): void {}
