import { accountRecord } from '../accounts';
import { type Domain, textsIn } from '../domain';
import { issueAccessToken } from '../identity/sessions';
import { accountOf, onlySignedIn } from '../identity/signedIn';
import type { Profile } from '../world/people';
import { issueSession, SESSION_HEADER } from './session';

const profileFields = [
  'name',
  'lastName',
  'gender',
  'phoneNumber',
  'birthdate',
  'addressLine',
  'city',
  'streetNumber',
  'countryCode',
  'postalCode',
] satisfies (keyof Profile)[];

interface EmailBody {
  Body: { email: string };
}

const without = (emails: readonly string[], email: string) => emails.filter((other) => other !== email);

/** The customer accounts, for their owners. */
export const account: Domain = async (app, { sandbox }) => {
  onlySignedIn(app, sandbox);

  app.get('/accounts', async (request, reply) => {
    const owner = accountOf(request);
    reply.header(SESSION_HEADER, issueSession(request, owner));
    return { data: accountRecord(owner) };
  });

  app.put<{ Body: Profile }>('/accounts', { schema: textsIn(...profileFields) }, async (request) => {
    const profile = Object.fromEntries(profileFields.map((field) => [field, request.body[field]]));
    // The day of birth comes as its midnight in UTC.
    const birthdate = request.body.birthdate.slice(0, 10);
    Object.assign(accountOf(request).profile, profile, { birthdate });
    return { data: {} };
  });

  app.delete('/accounts', async (request) => {
    sandbox.state.accounts.remove(accountOf(request).id);
    return { data: {} };
  });

  app.put<{ Body: { oldPassword: string; newPassword: string } }>(
    '/identity/password',
    { schema: textsIn('oldPassword', 'newPassword') },
    async (request, reply) => {
      const owner = accountOf(request);
      if (request.body.oldPassword !== owner.password) {
        return reply.code(401).send({ errors: [{ code: 'WRONG_PASSWORD' }] });
      }
      owner.password = request.body.newPassword;
      return { data: { token: issueAccessToken(owner) } };
    },
  );

  app.get('/accounts/emails', async (request) => {
    const { linkedEmails, unconfirmedEmails } = accountOf(request);
    return { data: { linked: linkedEmails, toLink: unconfirmedEmails } };
  });

  app.post<EmailBody>('/accounts/emails', { schema: textsIn('email') }, async (request, reply) => {
    const { email } = request.body;
    const owner = accountOf(request);
    if (sandbox.state.accounts.findByEmail(email) || owner.unconfirmedEmails.includes(email)) {
      return reply.code(409).send({ errors: [{ code: 'ALREADY_LINKED' }] });
    }
    owner.unconfirmedEmails.push(email);
    sandbox.sendConfirmation(email);
    return { data: {} };
  });

  app.post<EmailBody>(
    '/accounts/emails/resend-activation-link',
    { schema: textsIn('email', 'origin') },
    async (request, reply) => {
      const { email } = request.body;
      if (!accountOf(request).unconfirmedEmails.includes(email)) {
        return reply.code(404).send({ errors: [{ code: 'NOT_WAITING' }] });
      }
      sandbox.sendConfirmation(email);
      return { data: {} };
    },
  );

  app.post<EmailBody>('/accounts/emails/delete', { schema: textsIn('email') }, async (request) => {
    const owner = accountOf(request);
    owner.linkedEmails = without(owner.linkedEmails, request.body.email);
    owner.unconfirmedEmails = without(owner.unconfirmedEmails, request.body.email);
    return { data: {} };
  });
};
