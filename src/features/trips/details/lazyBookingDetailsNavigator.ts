import { lazyScreen } from '../../../navigation/lazyScreen';

export const BookingDetailsNavigator = lazyScreen(() => import('./BookingDetailsNavigator'));
