const TIME_ZONE_AT_END = /(Z|[+-]\d{2}:\d{2})$/i;

/** Only a time in a zone is a moment. Any other text names a day, or what the clocks of a place show. */
export const isMoment = (date: string): boolean => TIME_ZONE_AT_END.test(date);
