import type { StoreApi } from 'zustand';
import { Resource } from '../../../core/resource';
import { RunCounter } from '../../../core/runCounter';
import { FlightError, FlightFunnelErrorType, toFlightError } from '../../flights/flightError';
import {
  type FlightFunnelTrackingHelper,
  flightFunnelTrackingHelper,
} from '../../flights/tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen as AppScreen,
  type FunnelId,
} from '../../flights/tracking/flightFunnelTrackingVocabulary';
import type { CheckoutContactInfo } from '../cart/checkoutContactInfo';
import type { CorvantaFlightCartService } from '../cart/corvantaFlightCartService';
import { createFlightCartService } from '../cart/createFlightCartService';
import type { Traveller } from '../cart/traveller';
import { CheckoutStep } from './checkoutStep';
import { describeFailedCall } from './describeFunnelCall';
import { type FlightFunnelFailure, getFlightFunnelFailure } from './flightFunnelFailure';
import {
  type FlightFunnelInputErrorFormatterHelper,
  flightFunnelInputErrorFormatterHelper,
} from './flightFunnelInputErrorFormatterHelper';
import type {
  FlightFunnelState,
  FlightFunnelTravellersActions,
  FlightFunnelTravellersState,
} from './flightFunnelState';
import { timeoutPromise } from './timeoutPromise';

const QUOTATION_WAIT_MS = 60_000;

type FunnelStore = Pick<StoreApi<FlightFunnelState>, 'getState' | 'setState' | 'subscribe'>;
type CreateActions = (store: FunnelStore) => FlightFunnelTravellersActions;

/** One of the two steps with forms: where the store keeps what it sends, and how the events name it. */
type Step<Value> = {
  read: (state: FlightFunnelState) => Resource<Value>;
  write: (resource: Resource<Value>) => Partial<FlightFunnelState>;
  step: CheckoutStep;
  apiName: string;
  appScreen: AppScreen;
};

const contactStep: Step<CheckoutContactInfo> = {
  read: ({ contactInfo }) => contactInfo,
  write: (contactInfo) => ({ contactInfo }),
  step: CheckoutStep.contactInfo,
  apiName: 'addContactInfo',
  appScreen: AppScreen.FlightContactInfo,
};

const travellersStep: Step<Traveller[]> = {
  read: ({ travellers }) => travellers,
  write: (travellers) => ({ travellers }),
  step: CheckoutStep.travellers,
  apiName: 'addTravellers',
  appScreen: AppScreen.FlightTravellers,
};

// Forms edit their records in place.
const copyAll = (travellers: readonly Traveller[]) => travellers.map((traveller) => traveller.clone());

export function createFlightFunnelTravellersActions(
  cartService: Pick<CorvantaFlightCartService, 'addContactInfo' | 'addTravellers'>,
  trackingHelper: Pick<FlightFunnelTrackingHelper, 'logError'>,
  formatter: FlightFunnelInputErrorFormatterHelper,
  quotationWait = QUOTATION_WAIT_MS,
): CreateActions {
  return (store) => {
    const contact = createSubmissions(store, contactStep, trackingHelper, formatter);
    const travellers = createSubmissions(store, travellersStep, trackingHelper, formatter);
    return {
      addContactInfo(contactInfo, ...ids) {
        const sent = contactInfo.clone();
        return contact.submit(sent, ids, (cartId) => cartService.addContactInfo(sent, cartId));
      },

      addTravellers(list, ...ids) {
        const sent = copyAll(list);
        return travellers.submit(sent, ids, async (cartId, isCurrent) => {
          await waitForQuotation(store, quotationWait);
          if (isCurrent()) {
            await cartService.addTravellers(sent, cartId);
          }
        });
      },

      clearContactInfoErrors: () => contact.replace(new Resource()),
      clearContactInfoErrorByType: contact.clearError,
      clearTravellersErrors: () => travellers.replace(new Resource()),
      clearTravellersErrorByType: travellers.clearError,
      keepTravellers: (list) => travellers.replace(new Resource(copyAll(list))),
    };
  };
}

/** Late answers, of an older cart or of a step that was left, write nothing. */
function createSubmissions<Value>(
  { getState, setState }: FunnelStore,
  { read, write, step, apiName, appScreen }: Step<Value>,
  trackingHelper: Pick<FlightFunnelTrackingHelper, 'logError'>,
  formatter: FlightFunnelInputErrorFormatterHelper,
) {
  const runs = new RunCounter();
  return {
    async submit(
      value: Value,
      [searchId, appSearchId, clickId]: [FunnelId, FunnelId, FunnelId],
      send: (cartId: string, isCurrent: () => boolean) => Promise<unknown>,
    ): Promise<boolean> {
      const { cartId } = getState();
      const isNewest = runs.begin();
      const isCurrent = () => isNewest() && getState().cartId === cartId;
      setState(write(read(getState()).load()));
      try {
        if (!cartId) {
          throw new Error('No cart to send this to');
        }
        await send(cartId, isCurrent);
        if (!isCurrent()) {
          return false;
        }
        setState(write(read(getState()).success(value)));
        return true;
      } catch (reply) {
        if (!isCurrent()) {
          return false;
        }
        const failure: FlightFunnelFailure = {
          code: toFlightError(reply),
          inputErrors: formatter.parseInputErrors(reply),
        };
        trackingHelper.logError({
          ...describeFailedCall(
            apiName,
            appScreen,
            { searchId, appSearchId, clickId, cartId },
            failure.code === FlightError.INPUT_ERROR
              ? FlightFunnelErrorType.Validation
              : FlightFunnelErrorType.Generic,
          ),
          error_detail: formatter.removePrefixFromInputErrors(failure.inputErrors, step),
        });
        setState(write(read(getState()).failure(failure)));
        return false;
      }
    },

    replace(resource: Resource<Value>): void {
      runs.begin();
      setState(write(resource));
    },

    clearError(type: string): void {
      const resource = read(getState());
      const failure = getFlightFunnelFailure(resource);
      if (failure?.inputErrors.includes(type)) {
        const inputErrors = failure.inputErrors.filter((inputError) => inputError !== type);
        setState(write(resource.failure({ ...failure, inputErrors })));
      }
    },
  };
}

/** A cart takes no travellers before it is quoted. */
async function waitForQuotation(store: FunnelStore, milliseconds: number): Promise<void> {
  let unsubscribe = () => {};
  const quotation = new Promise<void>((resolve, reject) => {
    const evaluate = ({ cartQuotation }: FlightFunnelState) => {
      if (cartQuotation.isLoading) {
        return;
      }
      if (cartQuotation.hasData()) {
        resolve();
      } else if (cartQuotation.hasError()) {
        reject(new Error('The cart has no quotation'));
      }
    };
    unsubscribe = store.subscribe(evaluate);
    evaluate(store.getState());
  });
  try {
    await timeoutPromise(quotation, milliseconds);
  } finally {
    unsubscribe();
  }
}

const initialState: FlightFunnelTravellersState = { contactInfo: new Resource(), travellers: new Resource() };

const createActions = createFlightFunnelTravellersActions(
  createFlightCartService(),
  flightFunnelTrackingHelper,
  flightFunnelInputErrorFormatterHelper,
);

export const createFlightFunnelTravellersSlice = (store: FunnelStore) => ({
  ...initialState,
  ...createActions(store),
});
