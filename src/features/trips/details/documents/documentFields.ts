import { resourceHelper } from '../../../../core/resourceHelper';
import { RunCounter } from '../../../../core/runCounter';
import type { BookingsState, bookingsStore } from '../../../../core/stores/bookingsStore';
import { sessions } from '../../../../core/user/session/sessions';
import type { Base64Document } from '../../tripRecords';

/** Where the store keeps the document of each kind that is on the screen. */
export type DocumentField = keyof Pick<
  BookingsState,
  'selectedBoardingDoc' | 'transferVoucher' | 'londonEyeTicket'
>;

type BookingsStore = Pick<typeof bookingsStore, 'getState' | 'setState'>;

/**
 * A run belongs to one opened document. Loading and emptying begin one, sharing joins it: what comes late for an
 * earlier document never shows on the screen of the next.
 */
export const documentRuns: Readonly<Record<DocumentField, RunCounter>> = {
  selectedBoardingDoc: new RunCounter(),
  transferVoucher: new RunCounter(),
  londonEyeTicket: new RunCounter(),
};

export async function loadInto(
  store: BookingsStore,
  field: DocumentField,
  request: () => Promise<Base64Document>,
): Promise<void> {
  const isCurrent = documentRuns[field].begin();
  const isSameSession = sessions.join();
  const loading = resourceHelper.load(store.getState()[field], true);
  store.setState({ [field]: loading });
  let outcome: typeof loading;
  try {
    outcome = resourceHelper.success(loading, await request());
  } catch (failure) {
    outcome = resourceHelper.failure(loading, failure);
  }
  if (isCurrent()) {
    // Of a traveller who has signed out meanwhile nothing is shown.
    store.setState({
      [field]: isSameSession()
        ? outcome
        : resourceHelper.failure(loading, new Error('The session has ended')),
    });
  }
}

export function empty(store: BookingsStore, field: DocumentField): void {
  documentRuns[field].begin();
  store.setState({ [field]: resourceHelper.get() });
}

export async function shareFrom(
  store: BookingsStore,
  shareService: { sharePdfData(document: Base64Document): Promise<unknown> },
  field: DocumentField,
): Promise<void> {
  const resource = store.getState()[field];
  const { data } = resource;
  if (!data || !resourceHelper.isReady(resource)) {
    return;
  }
  const isCurrent = documentRuns[field].join();
  const isSameSession = sessions.join();
  const finish = (outcome: typeof resource) =>
    isCurrent() && isSameSession() && store.setState({ [field]: outcome });
  store.setState({ [field]: resourceHelper.load(resource) });
  try {
    // The file gets its ending from the share sheet.
    await shareService.sharePdfData({ ...data, title: data.title.replace(/\.pdf$/i, '') });
    finish(resourceHelper.success(resource, data));
  } catch (failure) {
    finish(resourceHelper.failure(resource, failure));
  }
}
