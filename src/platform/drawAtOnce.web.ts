export { flushSync as drawAtOnce } from 'react-dom';
