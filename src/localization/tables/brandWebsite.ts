import { Hosts } from '../../core/config/hosts';

/** The brand's website as texts name it. */
export const brandWebsite = Hosts.webSite.replace('https://', '');
