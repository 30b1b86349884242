import { NetworkAssets } from '../../../core/networking/networkAssets';
import { getLocalizedValueFor } from '../../../localization/localize';

export type TopCountry = {
  code: string;
  flagUrl: string;
  /** In the displayed language. */
  name: string;
  prefix: string;
};

const countries = [
  ['FR', '+33', 'app.general.france'],
  ['DE', '+49', 'app.general.germany'],
  ['IT', '+39', 'app.general.italy'],
  ['ES', '+34', 'app.general.spain'],
  ['GB', '+44', 'app.general.united_kingdom'],
] as const;

/** The countries most travellers come from, by name. */
export const topCountries: readonly TopCountry[] = countries
  .map(([code, prefix, nameKey]) => ({
    code,
    flagUrl: `${NetworkAssets.countryFlags}${code}.png`,
    name: getLocalizedValueFor(nameKey),
    prefix,
  }))
  // Code unit by code unit, whatever the language.
  .sort((a, b) => (a.name < b.name ? -1 : 1));
