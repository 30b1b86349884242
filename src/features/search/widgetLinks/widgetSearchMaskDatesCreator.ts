import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { UnixSeconds } from '../model/searchRecords';

const FRIDAY = 5;

/** The dates that the inspiration widget offers. */
export class WidgetSearchMaskDatesCreator {
  constructor(private readonly dates: Pick<UnixDateGenerator, 'addDays' | 'getNextIsoDay' | 'getNoon'>) {}

  create(preset?: string): { departureDate: UnixSeconds; returnDate: UnixSeconds } {
    const today = this.dates.getNoon();
    switch (preset) {
      case '1': {
        const friday = this.dates.getNextIsoDay(today, FRIDAY);
        return { departureDate: friday, returnDate: this.dates.addDays(friday, 3) };
      }
      case '2':
        return { departureDate: this.dates.addDays(today, 7), returnDate: this.dates.addDays(today, 14) };
      case '3':
        return { departureDate: this.dates.addDays(today, 30), returnDate: this.dates.addDays(today, 37) };
      default:
        return { departureDate: 0, returnDate: 0 };
    }
  }
}
