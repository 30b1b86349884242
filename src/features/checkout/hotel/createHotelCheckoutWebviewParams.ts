import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { getLocalizedValueFor } from '../../../localization/localize';
import { WebViewAuthRequirement, WebViewParameters } from '../../../navigation/webViewParameters';
import type { createCloseUrlParametersForSearch } from '../../search/model/createCloseUrlParametersForSearch';
import { SearchProductType } from '../../search/model/searchVocabulary';

export type CreateHotelCheckoutWebviewParams = (url: string) => WebViewParameters;

export const _createHotelCheckoutWebviewParams = (
  createCloseUrlParameters: typeof createCloseUrlParametersForSearch,
  localize: typeof getLocalizedValueFor,
  url: string,
): WebViewParameters =>
  new WebViewParameters(
    url,
    localize('app.flight_funnel.checkout.title'),
    true,
    '',
    createCloseUrlParameters(SearchProductType.hotel),
    null,
    WebViewAuthRequirement.AuthenticationOptional,
  );

export const createHotelCheckoutWebviewParams: CreateHotelCheckoutWebviewParams = withDependencies(
  _createHotelCheckoutWebviewParams,
  ServiceKeys.CreateCloseUrlParametersForSearch,
  ServiceKeys.GetLocalizedValueFor,
);
