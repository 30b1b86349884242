import { useState } from 'react';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { flightStore } from '../../../core/stores/flightStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { SearchProductType } from '../../search/model/searchVocabulary';
import type { FlightOfferAgencyCommission, FlightOfferLeg } from '../flightRecords';
import type { FlightFunnelTrackingAppScreen } from '../tracking/flightFunnelTrackingVocabulary';
import { FlightPriceBreakdownModal } from './FlightPriceBreakdownModal';
import type { LegPrice } from './getLegPrices';

const ICON_SIZE = 16;
const HIT_SLOP = 20;

type AgencyFeeInfoButtonProps = {
  outbound: FlightOfferLeg;
  inbound?: FlightOfferLeg | null;
  legPrices: readonly LegPrice[];
  totalPrice: string;
  agencyFee?: FlightOfferAgencyCommission;
  appScreen: FlightFunnelTrackingAppScreen;
};

/** Opens the price breakdown; there is nothing to press without one. */
export function AgencyFeeInfoButton({
  outbound,
  inbound,
  legPrices,
  totalPrice,
  agencyFee,
  appScreen,
}: AgencyFeeInfoButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  if (legPrices.length === 0) {
    return null;
  }
  const open = () => {
    setIsOpen(true);
    const { appSearchId = '', clickId = '' } = flightStore.getState();
    const { getUniqueAirlineCodes } = diContainer.get(ServiceKeys.FlightSearchResultsTrackingHelper);
    diContainer
      .get(ServiceKeys.FlightFunnelTrackingHelper)
      .logInfoFeeClicked(
        appSearchId,
        clickId,
        SearchProductType.flight,
        appScreen,
        getUniqueAirlineCodes(outbound),
        getUniqueAirlineCodes(inbound),
      );
  };
  return (
    <>
      <Touchable
        aria-label={getLocalizedValueFor('mobile_app.search.modal.breakdown.priceDetails')}
        hitSlop={HIT_SLOP}
        onPress={open}
      >
        <Icon name="information" size={ICON_SIZE} color={Color.gray400} />
      </Touchable>
      {isOpen && (
        <FlightPriceBreakdownModal
          isVisible
          legPrices={legPrices}
          totalPrice={totalPrice}
          agencyFee={agencyFee}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
