// There is no developer log yet: nothing to open, nothing to clean.
export async function initializeDatabase(): Promise<void> {}
export async function dbCleanerLoggingData(): Promise<void> {}
