/** A screen that has done its task says so for this long before it closes. */
export const SUCCESS_READING_TIME_MS = 2000;
