import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { ErrorMonitoring } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import type { CorvantaStoreRatingHelper } from './storeRatingHelper';
import { StoreRatingTouchPoint } from './storeRatingTouchPoint';

/** Whether a traveller is to be asked for a rating. */
type AppStoreRatingState = {
  /** Changes of the screen since they last led to a question. */
  navigationEvents: number;
  /** Unix seconds; 0 for never. */
  lastShown: number;
  /** The home asks as soon as it has the focus. */
  modalVisible: boolean;
  modalTouchPoint: StoreRatingTouchPoint | null;
};

type AppStoreRatingActions = {
  /** Counts a change of the screen. */
  onNavigationEvent: () => void;
  /** Opens the question when the rules allow it. */
  showModal: (touchPoint?: StoreRatingTouchPoint) => void;
  hideModal: () => void;
};

export type AppStoreRatingSlice = AppStoreRatingState & AppStoreRatingActions;

export const initialState: AppStoreRatingState = {
  navigationEvents: 0,
  lastShown: 0,
  modalVisible: false,
  modalTouchPoint: null,
};

/** The store that the slice is part of. */
type RatingStore = {
  getState: () => AppStoreRatingState;
  setState: (state: Partial<AppStoreRatingState>) => void;
};
type CreateActions = (store: RatingStore) => AppStoreRatingActions;

export function createAppStoreRatingActions(
  rules: Pick<
    CorvantaStoreRatingHelper,
    | 'shouldAskStoreRating'
    | 'shouldShowModalFor'
    | 'shouldShowModalForFrequency'
    | 'getNavigationCountTrigger'
  >,
  dateGenerator: Pick<UnixDateGenerator, 'now'>,
  errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
): CreateActions {
  return ({ getState, setState }) => {
    const showModal: AppStoreRatingActions['showModal'] = (touchPoint) => {
      try {
        if (
          touchPoint &&
          rules.shouldAskStoreRating() &&
          rules.shouldShowModalForFrequency(getState().lastShown) &&
          rules.shouldShowModalFor(touchPoint)
        ) {
          setState({ modalVisible: true, modalTouchPoint: touchPoint, lastShown: dateGenerator.now() });
        }
      } catch (error) {
        void errorMonitoring.recordError(error, 'AppStoreRating:showModal');
      }
    };
    return {
      showModal,
      hideModal: () => setState({ modalVisible: false, modalTouchPoint: null }),
      onNavigationEvent: () => {
        try {
          const navigationEvents = getState().navigationEvents + 1;
          setState({ navigationEvents });
          const trigger = rules.getNavigationCountTrigger();
          if (trigger !== undefined && navigationEvents > trigger) {
            showModal(StoreRatingTouchPoint.Navigation);
            setState({ navigationEvents: 0 });
          }
        } catch (error) {
          void errorMonitoring.recordError(error, 'AppStoreRating:onNavigationEvent');
        }
      },
    };
  };
}

export const createAppStoreRatingSlice =
  (createActions: CreateActions) =>
  (store: RatingStore): AppStoreRatingSlice => ({ ...initialState, ...createActions(store) });
