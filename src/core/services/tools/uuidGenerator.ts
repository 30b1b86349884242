import { getRandomBytes } from '../../../platform/randomBytes';

const GROUPS = /^(.{8})(.{4})(.{4})(.{4})(.{12})$/;

export class UUIDGenerator {
  /** A new random identifier of version 4. */
  generate(): string {
    const bytes = Array.from(getRandomBytes(16), (byte, position) => {
      if (position === 6) {
        return (byte & 0x0f) | 0x40; // the version
      }
      return position === 8 ? (byte & 0x3f) | 0x80 : byte; // the variant
    });
    const digits = bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');
    return digits.replace(GROUPS, '$1-$2-$3-$4-$5');
  }
}

export const uuidGenerator = new UUIDGenerator();
