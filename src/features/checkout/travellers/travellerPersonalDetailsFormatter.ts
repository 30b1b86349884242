import type { PersonalDetails } from '../../../core/user/personalDetails';
import { getLocalizedValueFor } from '../../../localization/localize';

type Names = Pick<PersonalDetails, 'name' | 'surname'>;

/** By sign, not by code unit: a name may begin with one that takes two. */
const firstSignOf = (text: string | undefined) => [...(text ?? '')][0] ?? '';

export class TravellerPersonalDetailsFormatter {
  /** Empty without any name. */
  static formatInitials({ name, surname }: Names): string {
    return firstSignOf(name) + firstSignOf(surname);
  }

  static formatFullName({ name, surname }: Names): string {
    return [name, surname].filter(Boolean).join(' ') || getLocalizedValueFor('app.general.myself');
  }

  /** "Ada L."; empty unless both names are there. */
  static formatShortName({ name, surname }: Names): string {
    return name && surname ? `${name} ${firstSignOf(surname)}.` : '';
  }
}
