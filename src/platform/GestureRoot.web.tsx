/** In browsers the library listens without a root: so it comes with the first screen that uses it, not with the start. */
export { View as GestureRoot } from 'react-native';
