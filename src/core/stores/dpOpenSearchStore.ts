import { keepChosenMonths } from './chosenMonths';
import { createStore } from './createStore';
import { initialState } from './dpInitialState';

export const dpOpenSearchStore = keepChosenMonths(createStore(initialState), 'searchPreferences');
