import { jwtDecode } from 'jwt-decode';
import { isRecord } from '../../isRecord';

export type JwtClaims = Record<string, unknown>;

export class JwtTokenDecoder {
  /** The claims of a JSON web token; neither signature nor expiry is looked at. Throws for anything else. */
  decode(token: string): JwtClaims {
    const claims = jwtDecode<unknown>(token);
    if (!isRecord(claims)) {
      throw new Error('The token holds no claims');
    }
    return claims;
  }
}

export const jwtTokenDecoder = new JwtTokenDecoder();
