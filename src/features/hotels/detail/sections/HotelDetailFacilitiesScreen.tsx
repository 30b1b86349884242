import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { HotelDetailEventActions } from '../tracking/hotelDetailEvents';
import { InformationScroll } from './InformationScroll';
import { TitleAndBulletPointsSection } from './TitleAndBulletPointsSection';

/** All that the hotel offers, group by group. */
export default function HotelDetailFacilitiesScreen() {
  const facilities = hotelDetailStore(({ hotelDetail }) => hotelDetail.data?.dynamicData?.facilities);
  return (
    <InformationScroll eventAction={HotelDetailEventActions.HotelFacilities}>
      {facilities?.map(({ title, icon, bullets }) => (
        <TitleAndBulletPointsSection
          key={title}
          title={title}
          icon={icon}
          bullets={bullets.map(({ label }) => label)}
        />
      ))}
    </InformationScroll>
  );
}
