import { createHmac, timingSafeEqual } from 'node:crypto';

/** The same in every run, so that a traveller stays signed in when the sandbox starts again. */
const signingKey = process.env.SANDBOX_SIGNING_KEY ?? 'valid on this machine only';

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (content: string) => createHmac('sha256', signingKey).update(content).digest();

/** Unix seconds, so many from now. */
export const inSeconds = (duration: number) => Date.now() / 1000 + duration;

/** A JSON web token. */
export function issueToken(claims: object): string {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ iat: inSeconds(0), ...claims })}`;
  return `${content}.${sign(content).toString('base64url')}`;
}

/** The claims of a token of ours that hasn't expired. */
export function readToken(token: string | undefined): Record<string, unknown> | undefined {
  const [header, payload, signature] = token?.split('.') ?? [];
  if (!header || !payload || !signature) {
    return undefined;
  }
  const given = Buffer.from(signature, 'base64url');
  const expected = sign(`${header}.${payload}`);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) {
    return undefined;
  }
  const claims: Record<string, unknown> = JSON.parse(Buffer.from(payload, 'base64url').toString());
  return typeof claims.exp === 'number' && claims.exp <= inSeconds(0) ? undefined : claims;
}
