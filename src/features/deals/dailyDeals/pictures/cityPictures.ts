import amsterdam from './amsterdam.webp';
import barcelona from './barcelona.webp';
import lisbon from './lisbon.webp';
import london from './london.webp';
import paris from './paris.webp';

/** Of the built-in deals. */
export const cityPictures = { amsterdam, barcelona, lisbon, london, paris };
