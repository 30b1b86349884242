import { lazyScreen } from '../../../navigation/lazyScreen';

/** The trips list preloads it: a tapped trip shows at once, also without a network. */
export const BookingTripScreen = lazyScreen(() => import('./BookingTripScreen'));
