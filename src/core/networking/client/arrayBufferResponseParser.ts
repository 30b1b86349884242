import type { NetworkingClientOptions } from './networkingClientOptions';
import type { ResponseParser } from './networkingClientWithCache';

/** So many at once fit into the arguments of a call. */
const BYTES_PER_STEP = 0x8000;

function encodeBase64(bytes: Uint8Array): string {
  let characters = '';
  for (let start = 0; start < bytes.length; start += BYTES_PER_STEP) {
    characters += String.fromCharCode(...bytes.subarray(start, start + BYTES_PER_STEP));
  }
  return btoa(characters);
}

/** Turns a downloaded file into base64 text, which can be kept like any other reply. */
export class ArrayBufferResponseParser implements ResponseParser {
  canParse({ responseType }: NetworkingClientOptions<boolean>): boolean {
    return responseType === 'arraybuffer';
  }

  parse(data: unknown): unknown {
    if (data instanceof ArrayBuffer) {
      return encodeBase64(new Uint8Array(data));
    }
    return data instanceof Uint8Array ? encodeBase64(data) : data;
  }
}
