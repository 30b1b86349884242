/*
 * Reads the hotel's general information from the store and shows all its entries, uncut, in a
 * scrolling frame that reports opening and closing to analytics under the hotel details action.
 */
import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { HotelDetailEventActions } from '../tracking/hotelDetailEvents';
import { InformationScroll } from './InformationScroll';
import { TitleAndDescriptionSection } from './TitleAndDescriptionSection';

export default function HotelDetailGeneralInfoScreen() {
  const generalInfo = hotelDetailStore(({ hotelDetail }) => hotelDetail.data?.dynamicData?.generalInfo);
  return (
    <InformationScroll eventAction={HotelDetailEventActions.HotelDetails}>
      <TitleAndDescriptionSection titleAndDescription={generalInfo} />
    </InformationScroll>
  );
}
