import { createStore } from './createStore';
import { initialState } from './dpInitialState';

export const dpStore = createStore(initialState);
