import { keepChosenMonths } from '../../core/stores/chosenMonths';
import { createStore } from '../../core/stores/createStore';
import { initialState } from '../../core/stores/hotelStore';

/** The results of hotel searches over a theme or a country. */
export const openSearchStore = keepChosenMonths(createStore(initialState), 'searchPreferences');
