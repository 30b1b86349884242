import { digest } from '../../../platform/digest';

/** Makes short storage keys of long texts. */
export class CryptoHashService {
  async encode(text: string): Promise<string | undefined> {
    try {
      return await digest(text);
    } catch {
      return undefined;
    }
  }
}
