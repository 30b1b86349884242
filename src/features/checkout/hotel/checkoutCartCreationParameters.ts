import type { LanguageAndCountryHelper } from '../../../core/config/languageAndCountryHelper';
import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import type { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { JWTokenUUIDProvider } from '../../../core/networking/tokens/jwTokenUUIDProvider';
import type { LocalNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import type { TravellersRoom } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';
import type { travellerHelper } from '../../search/model/travellerHelper';
import {
  type CheckoutProductCategory,
  CheckoutShoppingDataType,
  type QuotedCartInputs,
} from './quotedCartVocabulary';

// The parts of the request that makes a quoted cart, from the smallest to the whole.

type BusinessProfiles = Pick<
  LanguageAndPlatformBusinessProfileRetriever,
  'getBusinessProfile' | 'getCurrency'
>;
type Rooms = readonly TravellersRoom[];

export const buildCheckoutIdRequest = (request?: { requestId: string }) => request?.requestId ?? '0';

type PriceShown = { currency: string | undefined; scale: number; value: number };
export type BuildCheckoutPriceShownParameters = (value: number, scale: number) => PriceShown;

export const buildCheckoutPriceShownParameters: BuildCheckoutPriceShownParameters = withDependencies(
  (businessProfiles: BusinessProfiles, value: number, scale: number) => ({
    currency: businessProfiles.getCurrency(),
    scale,
    value,
  }),
  ServiceKeys.BusinessProfileRetriever,
);

type AdditionalData = { idRequest: string; priceShown: PriceShown };
export type BuildCheckoutAdditionalDataParameters = (price: number, scale: number) => AdditionalData;

export const buildCheckoutAdditionalDataParameters: BuildCheckoutAdditionalDataParameters = withDependencies(
  (
    buildIdRequest: typeof buildCheckoutIdRequest,
    buildPriceShown: BuildCheckoutPriceShownParameters,
    price: number,
    scale: number,
  ) => ({ idRequest: buildIdRequest(), priceShown: buildPriceShown(price, scale) }),
  ServiceKeys.BuildCheckoutIdRequest,
  ServiceKeys.BuildCheckoutPriceShownParameters,
);

type CheckoutTraveller = { type: 'ADULT' | 'CHILD' | 'INFANT'; age?: number | null };
export type BuildCheckoutTravellersParameters = (rooms: Rooms) => CheckoutTraveller[];

/** Children of all rooms first: the cart doesn't know who sleeps where. */
export const buildCheckoutTravellersParameters: BuildCheckoutTravellersParameters = withDependencies(
  ({ isChildInfant, getTotalAdultsNumber }: typeof travellerHelper, rooms: Rooms): CheckoutTraveller[] => [
    ...rooms
      .flatMap(({ children }) => children)
      .map((child) => ({
        type: isChildInfant(child) ? ('INFANT' as const) : ('CHILD' as const),
        age: child.age,
      })),
    ...Array.from({ length: getTotalAdultsNumber(rooms) }, () => ({ type: 'ADULT' as const })),
  ],
  ServiceKeys.TravellerHelper,
);

type CheckoutUser = { currency: string | undefined; ipAddress: string; locale: string; uuid: string };
export type BuildCheckoutUserParameters = () => Promise<CheckoutUser>;

export const buildCheckoutUserParameters: BuildCheckoutUserParameters = withDependencies(
  async (
    businessProfiles: BusinessProfiles,
    networkUtility: Pick<LocalNetworkUtility, 'getIPAddress'>,
    languageAndCountry: Pick<LanguageAndCountryHelper, 'getLocale'>,
    uuidProvider: Pick<JWTokenUUIDProvider, 'get'>,
  ) => ({
    currency: businessProfiles.getCurrency(),
    ipAddress: await networkUtility.getIPAddress(),
    locale: languageAndCountry.getLocale(),
    uuid: await uuidProvider.get(),
  }),
  ServiceKeys.BusinessProfileRetriever,
  ServiceKeys.NetworkUtility,
  ServiceKeys.LanguageAndCountryHelper,
  ServiceKeys.UUIDProvider,
);

type CartRequest = {
  idBusinessProfile: string;
  travellers: CheckoutTraveller[];
  user: CheckoutUser;
  actionId: string;
  promoId: { code: string };
  tracingInfo: { productCategory: CheckoutProductCategory };
};
type CartRequestInputs = [
  businessProfileType: BusinessProfileType,
  rooms: Rooms,
  actionId: string,
  code: string,
  productCategory: CheckoutProductCategory,
];
export type BuildCheckoutCartRequestParameters = (...inputs: CartRequestInputs) => Promise<CartRequest>;

export const buildCheckoutCartRequestParameters: BuildCheckoutCartRequestParameters = withDependencies(
  async (
    businessProfiles: BusinessProfiles,
    buildTravellers: BuildCheckoutTravellersParameters,
    buildUser: BuildCheckoutUserParameters,
    ...[businessProfileType, rooms, actionId, code, productCategory]: CartRequestInputs
  ) => ({
    idBusinessProfile: businessProfiles.getBusinessProfile(businessProfileType),
    travellers: buildTravellers(rooms),
    user: await buildUser(),
    actionId,
    promoId: { code },
    tracingInfo: { productCategory },
  }),
  ServiceKeys.BusinessProfileRetriever,
  ServiceKeys.BuildCheckoutTravellersParameters,
  ServiceKeys.BuildCheckoutUserParameters,
);

export const buildCheckoutShoppingDataParameters = (shoppingId: string, productType: SearchProductType) => ({
  shoppingId,
  type:
    productType === SearchProductType.flight ? CheckoutShoppingDataType.Flight : CheckoutShoppingDataType.Hdp,
});

type CartCreation = {
  additionalData: AdditionalData;
  cartRequest: CartRequest;
  shoppingData: ReturnType<typeof buildCheckoutShoppingDataParameters>;
};
export type BuildCheckoutCartCreationParameters = (...inputs: QuotedCartInputs) => Promise<CartCreation>;

export const buildCheckoutCartCreationParameters: BuildCheckoutCartCreationParameters = withDependencies(
  async (
    buildAdditionalData: BuildCheckoutAdditionalDataParameters,
    buildCartRequest: BuildCheckoutCartRequestParameters,
    buildShoppingData: typeof buildCheckoutShoppingDataParameters,
    ...[
      productType,
      businessProfileType,
      rooms,
      price,
      priceScale,
      shoppingId,
      actionId,
      appSearchId,
      productCategory,
    ]: QuotedCartInputs
  ) => ({
    additionalData: buildAdditionalData(price, priceScale),
    cartRequest: await buildCartRequest(businessProfileType, rooms, actionId, appSearchId, productCategory),
    shoppingData: buildShoppingData(shoppingId, productType),
  }),
  ServiceKeys.BuildCheckoutAdditionalDataParameters,
  ServiceKeys.BuildCheckoutCartRequestParameters,
  ServiceKeys.BuildCheckoutShoppingDataParameters,
);
