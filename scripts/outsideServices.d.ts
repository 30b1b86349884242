export function isSetUp(service: 'Firebase' | 'Sentry' | 'AppsFlyer'): boolean;
export function tellMissingSettings(): void;
export function getUnusedPackages(): string[];
