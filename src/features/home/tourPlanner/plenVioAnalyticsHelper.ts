import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import type { SearchLocation } from '../../search/model/searchRecords';
import { type Tour, TourCategoryTypes, type TourSearchPreferences } from './tour';

export const PlenvioEventNameAnalyticsKeys = {
  NewPlanClick: 'chatGPT_new_plan_click',
  PlanClick: 'chatGPT_plan_click',
  SearchPlan: 'chatGPT_search_trip_click',
  ElementClicked: 'element_clicked',
} as const;

export const PlenvioEventActionAnalyticsKeys = {
  StartNewPlan: 'start_plan',
  CreatePlan: 'create_plan',
  ExistingPlan: 'saved_plan',
  FinalizePlan: 'finalize_plan',
  FinalizeError: 'finalize_error',
  ChatGPTDisclaimer: 'chatGPT_disclaimer',
} as const;

const Events = PlenvioEventNameAnalyticsKeys;
const Actions = PlenvioEventActionAnalyticsKeys;

type Tracker = Pick<Analytics, 'log'>;
const defaultTracker = () => AnalyticsTrackerApi.getInstance();

function describe(place: SearchLocation | undefined, categories: readonly string[]) {
  const has = (category: TourCategoryTypes) => (categories.includes(category) ? 1 : 0);
  return {
    searchDestinationName: place?.name,
    searchDestinationCode: place?.code,
    art_culture: has(TourCategoryTypes.ArtAndCulture),
    food_drink: has(TourCategoryTypes.FoodAndDrinks),
    family: has(TourCategoryTypes.Family),
    nightlife: has(TourCategoryTypes.Nightlife),
    shopping: has(TourCategoryTypes.Shopping),
    product_category: 'hotel',
  };
}

export const plenVioAnalyticsHelper = {
  logNewPlanClick(isFromEntryBanner: boolean, tracker: Tracker = defaultTracker()): void {
    void tracker.log(Events.NewPlanClick, {
      event_action: isFromEntryBanner ? Actions.StartNewPlan : Actions.CreatePlan,
      product_category: 'hotel',
    });
  },
  logExistingPlanClick({ city, categories }: Tour, tracker: Tracker = defaultTracker()): void {
    void tracker.log(Events.PlanClick, { event_action: Actions.ExistingPlan, ...describe(city, categories) });
  },
  logCreatePlanClick(
    { destination, categories }: TourSearchPreferences,
    tracker: Tracker = defaultTracker(),
  ): void {
    const event_action = Actions.FinalizePlan;
    void tracker.log(Events.PlanClick, { event_action, ...describe(destination, categories) });
  },
  logCreatePlanClickError(
    { destination, categories }: TourSearchPreferences,
    tracker: Tracker = defaultTracker(),
  ): void {
    const event_action = Actions.FinalizeError;
    void tracker.log(Events.PlanClick, { event_action, ...describe(destination, categories) });
  },
  logSearchPlanClick({ city, categories }: Tour, tracker: Tracker = defaultTracker()): void {
    void tracker.log(Events.SearchPlan, describe(city, categories));
  },
  logDisclaimerTap(tracker: Tracker = defaultTracker()): void {
    void tracker.log(Events.ElementClicked, { event_action: Actions.ChatGPTDisclaimer });
  },
};
