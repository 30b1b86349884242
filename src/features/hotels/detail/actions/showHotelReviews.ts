import { FirebaseRemoteConfigKeys } from '../../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../../core/config/firebaseRemoteConfiguration';
import { languageAndPlatformBusinessProfileRetriever } from '../../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { BusinessProfileType } from '../../../../core/config/marketVocabulary';
import { atomicAction } from '../../../../core/di/atomicAction';
import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { WebViewNavigationHelper } from '../../../../navigation/helpers/webViewNavigationHelper';
import { WebViewAuthRequirement } from '../../../../navigation/webViewParameters';

/** The address of a hotel's guest reviews. The template comes with the remote settings. */
export function generateHotelReviewsUrl(
  hotelId: number,
  businessProfileRetriever: Pick<
    typeof languageAndPlatformBusinessProfileRetriever,
    'getBusinessProfile'
  > = languageAndPlatformBusinessProfileRetriever,
  remoteConfiguration: Pick<
    typeof firebaseRemoteConfiguration,
    'getConfigurationAsString'
  > = firebaseRemoteConfiguration,
): string {
  const template = remoteConfiguration.getConfigurationAsString(FirebaseRemoteConfigKeys.TrustYouReviewUrl);
  const businessProfile = businessProfileRetriever.getBusinessProfile(BusinessProfileType.hotel);
  return `${template.replace('{0}', String(hotelId))}?businessProfileId=${businessProfile}`;
}

export const showHotelDetailTrustYouReviewsWebView = atomicAction(
  function showHotelDetailTrustYouReviewsWebView(): void {
    const staticData = hotelDetailStore.getState().hotelDetail.data?.staticData;
    if (staticData) {
      WebViewNavigationHelper.navigateToWebViewScreen(
        generateHotelReviewsUrl(staticData.id),
        getLocalizedValueFor('mobile_app.hdp.1sdp.guest_reviews'),
        WebViewAuthRequirement.AuthenticationOptional,
        true,
        null,
        null,
        null,
        false,
      );
    }
  },
);
