import { setTimeout as wait } from 'node:timers/promises';
import { remoteValues } from '../../sandbox/remoteConfig.ts';
import { fail } from '../../scripts/lib/project.mjs';
import { resolveAddress } from '../../src/platform/address.ts';
import { storedConsent } from '../storedConsent.ts';
import { createMemory, startPhone } from './phone.mjs';

export const PATIENCE_MS = 20_000;

/** The phone of a traveller who comes back. */
export const createUsedPhone = () => createMemory({ 'consent-store': storedConsent });

/** Starts the app in the sandbox's network. Whoever signs in is `person`; `onSignInPage` gets the phone before that. */
export function start(
  { name, system, bundle },
  { memory = createUsedPhone(), person, onDraw, onSignInPage = () => undefined },
) {
  const phone = startPhone({
    system,
    bundle,
    memory,
    remoteValues,
    onDraw,
    request: (address, settings) => fetch(resolveAddress(address), settings),
    async signIn(address) {
      onSignInPage(phone);
      const body = new URLSearchParams({ account: person.id });
      const reply = await fetch(resolveAddress(address), { method: 'POST', body, redirect: 'manual' });
      return reply.headers.get('location');
    },
    onError: ({ message, stack }) => {
      const calls = stack.map(({ methodName }) => methodName).join(' < ');
      fail(`${name} fails: ${message}\nin ${calls}`);
    },
  });
  return phone;
}

/** Starts the app, answers its questions, ending with the invitation to sign in, and gives the means to use it. */
export async function open(app, settings = {}) {
  const phone = start(app, settings);

  const nameOf = ({ props, children }) =>
    props.accessibilityLabel ?? props.text ?? children.map(nameOf).join(' ');
  const findNow = (name) =>
    phone
      .getViews()
      .findLast(
        (view) =>
          view.props.onClick &&
          !view.props.accessibilityState?.disabled &&
          (name.test ? name.test(nameOf(view)) : nameOf(view).includes(name)),
      );
  const waitUntil = async (read, expectation) => {
    for (const start = Date.now(); Date.now() - start < PATIENCE_MS; await wait(50)) {
      const result = read();
      if (result) {
        return result;
      }
    }
    const texts = phone.getViews().flatMap(({ props }) => props.text || []);
    return fail(`${app.name} doesn’t ${expectation}, but shows: ${texts.join(' · ')}`);
  };
  const find = (name) => waitUntil(() => findNow(name), `show “${name}”`);
  const press = async (name) => phone.tell(await find(name), 'topClick');
  const choosePlace = async (field, text, place) => {
    await press(`${field}, `);
    phone.tell(await find('Search for a '), 'topChange', { text });
    await press(place);
    await waitUntil(() => !findNow('Search for a '), 'close the list of places');
  };

  if (settings.isNew) {
    await press('Accept all');
  }
  await find('Explore');
  // The invitation to sign in lies over the tabs.
  await find('Close');
  settings.onInvitation?.();
  await press(settings.person ? 'Sign in' : 'Close');
  const findView = (typeOrId) =>
    waitUntil(
      () => phone.getViews().find(({ type, props }) => [type, props.testID].includes(typeOrId)),
      `show ${typeOrId}`,
    );
  return { phone, find, findView, press, choosePlace, waitUntil };
}
