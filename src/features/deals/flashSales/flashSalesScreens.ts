import { lazyScreen } from '../../../navigation/lazyScreen';

export const FlashSalesFilters = lazyScreen(() => import('./FlashSalesFiltersScreen'));

export const preloadFlashSalesFilters = () => void FlashSalesFilters.preload();
