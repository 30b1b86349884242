import { atomicAction } from '../../../core/di/atomicAction';
import { getLocalizedValueFor } from '../../../localization/localize';
import { SearchLocationType } from '../../search/model/searchVocabulary';
import type { DailyDeal } from '../dailyDeal';
import { cityPictures } from './pictures/cityPictures';

export enum StaticDailyDealsCityIds {
  London = 141660,
  Paris = 139497,
  Barcelona = 136284,
  Amsterdam = 147076,
  Lisbon = 150683,
}

const cities = [
  { id: StaticDailyDealsCityIds.London, country: 'UK', image: cityPictures.london },
  { id: StaticDailyDealsCityIds.Paris, country: 'France', image: cityPictures.paris },
  { id: StaticDailyDealsCityIds.Barcelona, country: 'Spain', image: cityPictures.barcelona },
  { id: StaticDailyDealsCityIds.Amsterdam, country: 'Netherlands', image: cityPictures.amsterdam },
  { id: StaticDailyDealsCityIds.Lisbon, country: 'Portugal', image: cityPictures.lisbon },
];

/** What is offered when no live deals can be had. Needs no network. */
export const getStaticDailyDeals = (): DailyDeal[] =>
  cities.map(({ id, country, image }) => {
    const city = StaticDailyDealsCityIds[id];
    return {
      destination: {
        displayTitle: city,
        displaySubtitle: '',
        name: '',
        code: String(id),
        country,
        city,
        type: SearchLocationType.HotelCity,
        children: [],
      },
      image,
    };
  });

const translate = (kind: 'cities' | 'countries', name: string): string =>
  getLocalizedValueFor(`mobile_app.general.${kind}.${name.toLowerCase()}` as string) || name;

export const adaptStaticDeals = atomicAction(function adaptStaticDeals(): DailyDeal[] {
  return getStaticDailyDeals().map(({ destination, ...deal }) => {
    const city = translate('cities', destination.city);
    return {
      ...deal,
      destination: {
        ...destination,
        displayTitle: city,
        city,
        country: translate('countries', destination.country),
      },
    };
  });
});
