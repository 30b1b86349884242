import { type Bound, diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { goToCheckoutWithRoomSelection } from './actions/goToCheckoutWithRoomSelection';
import { handleRoomSelectionError } from './actions/handleRoomSelectionError';
import { loadRoomsPricing } from './actions/loadRoomsPricing';
import { adaptCancellationPolicies } from './adapters/adaptCancellationPolicies';
import { adaptDatesForHotelDetail } from './adapters/adaptDatesForHotelDetail';
import { adaptGetPricingResponse } from './adapters/adaptGetPricingResponse';
import { adaptHotelDetailAmenities } from './adapters/adaptHotelDetailAmenities';
import { adaptHotelDetailDynamicData } from './adapters/adaptHotelDetailDynamicData';
import { adaptHotelDetailFacilities } from './adapters/adaptHotelDetailFacilities';
import {
  adaptHotelDetailFromHotelProduct,
  adaptPromotionsFromHotelProduct,
} from './adapters/adaptHotelDetailFromHotelProduct';
import {
  adaptHotelDetailGeneralInfo,
  hotelDetailGeneralInfoTypeCompare,
} from './adapters/adaptHotelDetailGeneralInfo';
import {
  adaptHotelDetailLocation,
  formatDistanceToCityCenter,
  getDirectLineDistance,
} from './adapters/adaptHotelDetailLocation';
import { adaptRoomAddOns, adaptRoomPromotion } from './adapters/adaptRoomExtras';
import { getHotelDetailPromotionBannerStyle } from './adapters/getHotelDetailPromotionBannerStyle';
import { hotelDetailAccommodationRepository } from './backEnd/accommodation';
import { adaptPricingError, adaptRoomSelectionError } from './backEnd/adaptHotelDetailErrors';
import { createCartProductIdRepository, createCartProductIdService } from './backEnd/createCartProductId';
import {
  createPricingRepository,
  createPricingService,
  getCreatePricingRequestBody,
  getCreatePricingTravellerGroupsRequestBody,
} from './backEnd/createPricing';
import { getGetPricingPathParameters, getPricingRepository, getPricingService } from './backEnd/getPricing';
import { getRoomsPricingRepository } from './backEnd/getRoomsPricing';
import { hotelDetailUuidGenerator } from './backEnd/hotelDetailUuidGenerator';
import { getCancellationPoliciesByDate, getDisplayForMealPlan } from './rules/cancellationFees';
import {
  findCheaperOptionForMealPlan,
  findTargetMealPlanForCancellationPolicy,
  getCancellationPolicyWithFinalPrice,
  getMealPlanWithFinalPrice,
  isCancellationPolicyAvailableForMealPlan,
} from './rules/mealPlanRules';
import { hotelDetailTrackingHelper } from './tracking/hotelDetailTrackingHelper';
import { hotelDetailTrackingHelperParameterBuilder } from './tracking/hotelDetailTrackingHelperParameterBuilder';

const services = {
  [ServiceKeys.LoadRoomsPricing]: () => loadRoomsPricing,
  [ServiceKeys.CreatePricingRepository]: () => createPricingRepository,
  [ServiceKeys.CreatePricingService]: () => createPricingService,
  [ServiceKeys.GetCreatePricingRequestBody]: () => getCreatePricingRequestBody,
  [ServiceKeys.GetCreatePricingTravellerGroupsRequestBody]: () => getCreatePricingTravellerGroupsRequestBody,
  [ServiceKeys.GetPricingRepository]: () => getPricingRepository,
  [ServiceKeys.AdaptGetPricingResponse]: () => adaptGetPricingResponse,
  [ServiceKeys.GetPricingService]: () => getPricingService,
  [ServiceKeys.GetGetPricingPathParameters]: () => getGetPricingPathParameters,
  [ServiceKeys.AdaptHotelDetailGeneralInfo]: () => adaptHotelDetailGeneralInfo,
  [ServiceKeys.AdaptHotelDetailFacilities]: () => adaptHotelDetailFacilities,
  [ServiceKeys.AdaptHotelDetailLocation]: () => adaptHotelDetailLocation,
  [ServiceKeys.GetDirectLineDistance]: () => getDirectLineDistance,
  [ServiceKeys.FormatDistanceToCityCenter]: () => formatDistanceToCityCenter,
  [ServiceKeys.AdaptHotelDetailFromHotelProduct]: () => adaptHotelDetailFromHotelProduct,
  [ServiceKeys.AdaptPricingError]: () => adaptPricingError,
  [ServiceKeys.AdaptDatesForHotelDetail]: () => adaptDatesForHotelDetail,
  [ServiceKeys.HotelDetailGeneralInfoTypeCompare]: () => hotelDetailGeneralInfoTypeCompare,
  [ServiceKeys.AdaptHotelDetailAmenities]: () => adaptHotelDetailAmenities,
  [ServiceKeys.AdaptCancellationPolicies]: () => adaptCancellationPolicies,
  [ServiceKeys.GetMealPlanWithFinalPrice]: () => getMealPlanWithFinalPrice,
  [ServiceKeys.GetCancellationPolicyWithFinalPrice]: () => getCancellationPolicyWithFinalPrice,
  [ServiceKeys.IsCancellationPolicyAvailableForMealPlan]: () => isCancellationPolicyAvailableForMealPlan,
  [ServiceKeys.FindCheaperOptionForMealPlan]: () => findCheaperOptionForMealPlan,
  [ServiceKeys.CreateCartProductIdRepository]: () => createCartProductIdRepository,
  [ServiceKeys.CreateCartProductIdService]: () => createCartProductIdService,
  [ServiceKeys.AdaptRoomSelectionError]: () => adaptRoomSelectionError,
  [ServiceKeys.GoToCheckoutWithRoomSelection]: () => goToCheckoutWithRoomSelection,
  [ServiceKeys.HandleRoomSelectionError]: () => handleRoomSelectionError,
  [ServiceKeys.AdaptPromotionsFromHotelProduct]: () => adaptPromotionsFromHotelProduct,
  [ServiceKeys.GetHotelDetailPromotionBannerStyle]: () => getHotelDetailPromotionBannerStyle,
  [ServiceKeys.GetCancellationPoliciesByDate]: () => getCancellationPoliciesByDate,
  [ServiceKeys.GetDisplayForMealPlan]: () => getDisplayForMealPlan,
  [ServiceKeys.FindTargetMealPlanForCancellationPolicy]: () => findTargetMealPlanForCancellationPolicy,
  [ServiceKeys.AdaptRoomAddOns]: () => adaptRoomAddOns,
  [ServiceKeys.AdaptRoomPromotion]: () => adaptRoomPromotion,
  [ServiceKeys.HotelDetailAccommodationRepository]: () => hotelDetailAccommodationRepository,
  [ServiceKeys.GetRoomsPricingRepository]: () => getRoomsPricingRepository,
  [ServiceKeys.HotelDetailTrackingHelper]: () => hotelDetailTrackingHelper,
  [ServiceKeys.AdaptHotelDynamicData]: () => adaptHotelDetailDynamicData,
  [ServiceKeys.HotelDetailUuidGenerator]: () => hotelDetailUuidGenerator,
  [ServiceKeys.HotelDetailTrackingHelperParameterBuilder]: () => hotelDetailTrackingHelperParameterBuilder,
};

declare module '../../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
