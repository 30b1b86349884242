import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  type FirebaseRemoteConfiguration,
  firebaseRemoteConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import { isRecord } from '../../../core/isRecord';
import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { userStore } from '../../../core/stores/userStore';
import { CorvantaStoreRatingBookingsChecker } from './corvantaStoreRatingBookingsChecker';
import { type StoreRatingHandler, storeRatingHandler } from './storeRatingHandler';
import { StoreRatingTouchPoint, touchPointsAnalyticMapping } from './storeRatingTouchPoint';
import { type URLOpener, urlOpener } from './urlOpener';

type TouchPointRule = {
  name: string;
  enabled?: boolean;
  /** The app asks a question of its own before the store does. */
  doubleStep?: boolean;
  /** Only for the navigation: more changes of the screen than this lead to a question. */
  trigger?: number;
};

/** When travellers are asked to rate the app; `frequency` is the number of days between two requests. */
export type StoreRatingConfiguration = {
  enabled: boolean;
  frequency: number;
  touchPoints: readonly TouchPointRule[];
};

const neverAsk: StoreRatingConfiguration = { enabled: false, frequency: 999, touchPoints: [] };

/** The rules by which travellers are asked, and the two ways on: the store's stars, or a form for what went wrong. */
export class CorvantaStoreRatingHelper {
  constructor(
    private readonly remoteConfiguration: Pick<
      FirebaseRemoteConfiguration,
      'getConfigurationAsJson' | 'getConfigurationAsString'
    >,
    private readonly opener: Pick<URLOpener, 'openBasedOnDeviceLanguage'>,
    private readonly ratingHandler: Pick<StoreRatingHandler, 'requestAndTrack'>,
    private readonly bookingsChecker: Pick<CorvantaStoreRatingBookingsChecker, 'hasAPositiveExperience'>,
    private readonly dateGenerator: Pick<UnixDateGenerator, 'now' | 'getDaysInBetween'>,
    public configuration: StoreRatingConfiguration = neverAsk,
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordError'> = ErrorMonitoringApi.getInstance(),
  ) {}

  /** Fails on a value that is no JSON; the rules then stay as they were. */
  async loadConfigurationFromRemote(): Promise<void> {
    const rules = this.remoteConfiguration.getConfigurationAsJson(
      FirebaseRemoteConfigKeys.StoreRatingConfiguration,
    );
    this.configuration = isRecord(rules) ? { ...neverAsk, ...rules } : neverAsk;
  }

  shouldAskStoreRating(): boolean {
    return this.configuration.enabled;
  }

  shouldShowModalFor(touchPoint?: StoreRatingTouchPoint): boolean {
    if (!this.findRule(touchPoint)?.enabled) {
      return false;
    }
    return touchPoint !== StoreRatingTouchPoint.Navigation || this.bookingsChecker.hasAPositiveExperience();
  }

  shouldShowModalForFrequency(lastShown: number): boolean {
    const days = this.dateGenerator.getDaysInBetween(lastShown, this.dateGenerator.now());
    return days > this.configuration.frequency;
  }

  shouldShowDoubleStepRatingFor(touchPoint: StoreRatingTouchPoint): boolean {
    return this.findRule(touchPoint)?.doubleStep ?? false;
  }

  getNavigationCountTrigger(): number | undefined {
    return this.findRule(StoreRatingTouchPoint.Navigation)?.trigger;
  }

  openNativeModal(touchPoint: StoreRatingTouchPoint): void {
    void this.ratingHandler.requestAndTrack('Home', touchPointsAnalyticMapping[touchPoint]);
  }

  /** Without a usable address nothing opens. */
  openFeedbackForm(): void {
    try {
      const addresses = this.remoteConfiguration.getConfigurationAsString(
        FirebaseRemoteConfigKeys.NegativeFeedbackUrl,
      );
      this.opener.openBasedOnDeviceLanguage(addresses, 'url');
    } catch (error) {
      void this.errorMonitoring.recordError(error, 'StoreRating:openFeedbackForm');
    }
  }

  private findRule(touchPoint?: StoreRatingTouchPoint): TouchPointRule | undefined {
    return this.configuration.touchPoints.find(({ name }) => name === touchPoint);
  }
}

export const storeRatingHelper = new CorvantaStoreRatingHelper(
  firebaseRemoteConfiguration,
  urlOpener,
  storeRatingHandler,
  new CorvantaStoreRatingBookingsChecker(bookingsStore, userStore),
  unixDateGenerator,
);
