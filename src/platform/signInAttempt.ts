import { clock } from './clock';
import { encryptedStorage } from './encryptedStorage';

const KEY = 'sign_in_attempt';
/** For so long the traveller may be away from the provider's page. */
const LONGEST_ABSENCE = 10 * 60_000;

/** `state` is what the way back must carry, `proofKey` what its code is exchanged with. */
type SignInAttempt = { domain: string; state: string; proofKey: string };

/** Keeps, encrypted, what the last opened provider's page needs to sign in, also after the app has ended. */
export const signInAttempt = {
  keep: (attempt: SignInAttempt): Promise<void> =>
    encryptedStorage.setItem(KEY, JSON.stringify({ ...attempt, openedAt: clock.now() })),

  async read(): Promise<SignInAttempt | undefined> {
    const { openedAt, ...attempt } = JSON.parse((await encryptedStorage.getItem(KEY)) ?? '{}');
    // Without a time, or with one that lies ahead since the clock was set back, it counts for nothing.
    const absence = clock.now() - openedAt;
    return absence >= 0 && absence < LONGEST_ABSENCE ? attempt : undefined;
  },

  forget: (): Promise<void> => encryptedStorage.removeItem(KEY),
};
