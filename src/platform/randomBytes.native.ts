/** Bytes from the system's cryptographically secure source. */
export { getRandomBytes } from 'expo-crypto';
