// Stands in for react-native-svg while pictures are drawn: a browser knows the elements by name.
export default 'svg';
export const Svg = 'svg';
export const G = 'g';
export const Defs = 'defs';
export const Path = 'path';
export const Circle = 'circle';
export const LinearGradient = 'linearGradient';
export const RadialGradient = 'radialGradient';
export const Stop = 'stop';
