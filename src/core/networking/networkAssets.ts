import { Hosts } from '../config/hosts';

const imageAccount = `${Hosts.images}/corvanta-contenthub/`;

/** Fixed folders of the image host. Callers append an airline or country code and ".png". */
export const NetworkAssets = {
  airlineIcons: `${imageAccount}image/upload/v1/DAM/Commercial%20Partners/Airlines/Icons/`,
  countryFlags: `${imageAccount}image/upload/DAM/UX/flags/`,
} as const;
