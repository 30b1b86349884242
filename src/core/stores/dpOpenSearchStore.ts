import { createStore } from './createStore';
import { initialState } from './dpInitialState';

export const dpOpenSearchStore = createStore(initialState);
