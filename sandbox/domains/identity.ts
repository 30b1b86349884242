import { createHash, randomBytes } from 'node:crypto';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { type Account, FIRST_PASSWORD } from '../accounts';
import type { Domain } from '../domain';
import {
  ACCESS_TOKEN_LIFETIME,
  accountOfToken,
  issueAccessToken,
  issueIdentityToken,
  issueRefreshToken,
} from '../identity/sessions';
import { signInPage } from '../identity/signInPage';
import type { Sandbox } from '../state';
import { readLanguage } from '../world/languages';

interface AuthorizeQuery {
  client_id: string;
  redirect_uri: string;
  response_type: 'code';
  code_challenge: string;
  code_challenge_method: 'S256';
  state?: string;
  nonce?: string;
  screen_hint?: string;
  ui_locales?: string;
}

/** What the traveller did on the page. */
interface Answer {
  account?: string;
  email?: string;
  password?: string;
  refuse?: string;
}

interface TokenRequest {
  grant_type?: string;
  client_id?: string;
  code?: string;
  code_verifier?: string;
  redirect_uri?: string;
  refresh_token?: string;
}

const text = { type: 'string', minLength: 1 };
const authorizeQuery = {
  querystring: {
    type: 'object',
    required: ['client_id', 'redirect_uri', 'response_type', 'code_challenge', 'code_challenge_method'],
    properties: {
      client_id: text,
      redirect_uri: text,
      response_type: { const: 'code' },
      code_challenge: text,
      code_challenge_method: { const: 'S256' },
    },
  },
};

const EMAIL_PENDING = 'EMAIL_VERIFICATION_PENDING';
const APP_SCHEMES = ['vantoro:', 'exp:'];
const LOOPBACK_HOSTS = ['localhost', '127.0.0.1', '[::1]'];

/** A sign-in goes back to the app alone: to its own scheme, or to a page served from this machine. */
function isOwnReturnAddress(address: string, request: FastifyRequest): boolean {
  if (!URL.canParse(address)) {
    return false;
  }
  const { protocol, hostname } = new URL(address);
  const isWeb = protocol === 'http:' || protocol === 'https:';
  return (
    APP_SCHEMES.includes(protocol) || (isWeb && [...LOOPBACK_HOSTS, request.hostname].includes(hostname))
  );
}

/** The identity provider: signs travellers in on its own page, with an authorisation code and a proof key. */
export const identity: Domain = async (app, { sandbox }) => {
  const goBack = (reply: FastifyReply, query: AuthorizeQuery, result: Record<string, string>) => {
    const address = new URL(query.redirect_uri);
    for (const [name, value] of Object.entries({ ...result, state: query.state })) {
      if (value !== undefined) {
        address.searchParams.set(name, value);
      }
    }
    return reply.redirect(address.href, 303);
  };

  const refuse = (reply: FastifyReply, query: AuthorizeQuery, reason: string) =>
    goBack(reply, query, { error: 'access_denied', ...(reason && { error_description: reason }) });

  const signIn = (reply: FastifyReply, query: AuthorizeQuery, account: Account) => {
    if (!account.confirmed) {
      return refuse(reply, query, EMAIL_PENDING);
    }
    const code = randomBytes(24).toString('base64url');
    sandbox.state.signIns.set(code, {
      accountId: account.id,
      clientId: query.client_id,
      redirectUri: query.redirect_uri,
      codeChallenge: query.code_challenge,
      nonce: query.nonce,
    });
    return goBack(reply, query, { code });
  };

  app.register(async (pages) => {
    pages.addHook<{ Querystring: AuthorizeQuery }>('preHandler', async (request, reply) => {
      if (!isOwnReturnAddress(request.query.redirect_uri, request)) {
        return reply.code(400).send({ error: 'invalid_request', error_description: 'Callback URL mismatch' });
      }
      reply.type('text/html').header('cache-control', 'no-store');
    });

    pages.get<{ Querystring: AuthorizeQuery }>('/authorize', { schema: authorizeQuery }, async ({ query }) =>
      signInPage({
        accounts: sandbox.state.accounts.all(),
        language: readLanguage(query.ui_locales),
        isSignUp: query.screen_hint === 'signup',
      }),
    );

    pages.post<{ Querystring: AuthorizeQuery; Body: Answer }>(
      '/authorize',
      { schema: authorizeQuery },
      async ({ query, body }, reply) => {
        const { accounts } = sandbox.state;
        const isSignUp = query.screen_hint === 'signup';
        if (body.refuse !== undefined) {
          return refuse(reply, query, body.refuse);
        }
        const chosen = body.account ? accounts.find(body.account) : undefined;
        if (chosen) {
          return signIn(reply, query, chosen);
        }
        const { email = '', password = '' } = body;
        const owner = accounts.findByEmail(email);
        const language = readLanguage(query.ui_locales);
        const showAgain = (problem: 'wrong' | 'known' | 'incomplete') =>
          reply.code(400).send(signInPage({ accounts: accounts.all(), language, isSignUp, email, problem }));
        if (!isSignUp) {
          return owner?.password === password ? signIn(reply, query, owner) : showAgain('wrong');
        }
        if (owner || !email.includes('@') || password.length < FIRST_PASSWORD.length) {
          return showAgain(owner ? 'known' : 'incomplete');
        }
        sandbox.sendConfirmation(accounts.signUp(email, password).email);
        return refuse(reply, query, EMAIL_PENDING);
      },
    );
  });

  app.post<{ Body: TokenRequest }>('/oauth/token', async ({ body }, reply) => {
    reply.header('cache-control', 'no-store');
    const granted = body.grant_type === 'refresh_token' ? renew(sandbox, body) : exchange(sandbox, body);
    return typeof granted === 'string'
      ? reply.code(403).send({ error: 'invalid_grant', error_description: granted })
      : granted;
  });
};

/** Gives tokens for a code, or the reason why there are none. */
function exchange({ state }: Sandbox, request: TokenRequest) {
  const { code = '', code_verifier: verifier = '', redirect_uri: redirectUri } = request;
  const signIn = state.signIns.get(code);
  // A code serves once, whatever comes of it.
  state.signIns.delete(code);
  const account = signIn && state.accounts.find(signIn.accountId);
  if (!account || signIn.redirectUri !== redirectUri || signIn.clientId !== request.client_id) {
    return 'Invalid authorization code';
  }
  if (createHash('sha256').update(verifier).digest('base64url') !== signIn.codeChallenge) {
    return 'Failed to verify code verifier';
  }
  return tokens(account, signIn.clientId, signIn.nonce);
}

function renew(sandbox: Sandbox, request: TokenRequest) {
  const account = accountOfToken(sandbox, request.refresh_token, 'refresh');
  return account ? tokens(account, request.client_id ?? '') : 'Unknown or invalid refresh token.';
}

function tokens(account: Account, clientId: string, nonce?: string) {
  return {
    access_token: issueAccessToken(account),
    refresh_token: issueRefreshToken(account),
    id_token: issueIdentityToken(account, clientId, nonce),
    token_type: 'Bearer',
    expires_in: ACCESS_TOKEN_LIFETIME,
  };
}
