import { isCancelled } from './networking/client/isCancelled';
import type { Store } from './stores/createStore';

/**
 * Asks for something that belongs into a store, unless something newer has come meanwhile. A late answer and a
 * cancelled request write nothing and give nothing; any other failure goes into the store as described.
 *
 * For what belongs to the signed-in traveller, `isCurrent` is `sessions.join()`: it ends with the sign-out.
 */
export async function askFor<S, Answer>(
  store: Pick<Store<S>, 'setState'>,
  isCurrent: () => boolean,
  request: () => Promise<Answer>,
  describeFailure: (failure: unknown) => Partial<S>,
): Promise<Answer | undefined> {
  try {
    const answer = await request();
    return isCurrent() ? answer : undefined;
  } catch (failure) {
    if (isCurrent() && !isCancelled(failure)) {
      store.setState(describeFailure(failure));
    }
    return undefined;
  }
}
