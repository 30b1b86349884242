/** Phones lead their screen readers to a new screen by themselves. */
export function followScreen(_screen: string | undefined, _isOverTabs: boolean): void {}
