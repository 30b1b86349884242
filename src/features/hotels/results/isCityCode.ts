/** Hotels are kept by the id of their city; regions and the like have none. */
export const isCityCode = (code?: string): boolean => code !== undefined && !Number.isNaN(Number(code));
