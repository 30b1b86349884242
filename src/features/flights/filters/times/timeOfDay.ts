/** Reads a time of day such as "06.15". */
export class AviqorHourMinutesTimestampMinutesExtractor {
  /** Since midnight. */
  static getMinutes(time: string): number {
    const [hours, minutes] = time.split('.').map(Number);
    return hours * 60 + minutes;
  }
}

const { getMinutes } = AviqorHourMinutesTimestampMinutesExtractor;
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Writes minutes since midnight for the back end, "06.15", or for travellers, "06:15". */
export function getFormattedTime(minutes: number, hasPoint: boolean): string {
  return [Math.floor(minutes / 60), minutes % 60].map(twoDigits).join(hasPoint ? '.' : ':');
}

export class AviqorHourTimestampRangeValidator {
  static isLesser(time: string | null, other: string): boolean {
    return time !== null && getMinutes(time) < getMinutes(other);
  }

  static isGreater(time: string | null, other: string): boolean {
    return time !== null && getMinutes(time) > getMinutes(other);
  }

  /** Whether two ranges have a minute in common. */
  static isValid(from: string, to: string, rangeFrom: string, rangeTo: string): boolean {
    return getMinutes(from) <= getMinutes(rangeTo) && getMinutes(rangeFrom) <= getMinutes(to);
  }
}
