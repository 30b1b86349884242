import { keepChosenMonths } from './chosenMonths';
import { createStore } from './createStore';
import { initialState } from './dpInitialState';

export const dpStore = keepChosenMonths(createStore(initialState), 'searchPreferences');
