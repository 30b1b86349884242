import type { JwtClaims } from '../../services/tools/jwtTokenDecoder';
import type { SignInPlatform } from '../user';
import { Auth0LoginStrategies } from './auth0Vocabulary';

export function adaptAuth0JwtToken({ strategy }: JwtClaims): { strategy?: SignInPlatform } {
  const known = Object.entries(Auth0LoginStrategies).find(([name]) => name === strategy);
  return { strategy: known?.[1] };
}
