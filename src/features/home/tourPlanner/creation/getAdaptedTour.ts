import { isRecord } from '../../../../core/isRecord';
import {
  type GetPlaceImagesByPlaceIds,
  getPlaceImagesByPlaceIds,
} from '../../../../core/networking/images/getPlaceImagesByPlaceIds';
import { PlaceIdType } from '../../../../core/networking/images/placeImage';
import { readText } from '../../../../core/readText';
import { unixDateGenerator } from '../../../../core/services/dates/dateServices';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../../core/services/errorMonitoring/errorMonitoringApi';
import { uuidGenerator } from '../../../../core/services/tools/uuidGenerator';
import type { SearchLocation } from '../../../search/model/searchRecords';
import type { Tour, TourActivity, TourDay, TourSearchPreferences } from '../tour';
import type { TourPlanResponse } from './getTourPlanResponse';

/** Makes the tour that is kept. One without a picture is better than none. */
export async function getAdaptedTourFromTourPlanResponse(
  preferences: TourSearchPreferences & { destination: SearchLocation },
  { tour }: TourPlanResponse,
  getPlaceImages: GetPlaceImagesByPlaceIds = getPlaceImagesByPlaceIds,
  idGenerator: Pick<typeof uuidGenerator, 'generate'> = uuidGenerator,
  dateGenerator: Pick<typeof unixDateGenerator, 'now'> = unixDateGenerator,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
): Promise<Tour | undefined> {
  const { destination, categories, tripDuration } = preferences;
  try {
    const days = tour.days.map(adaptDay);
    // Countries have letters.
    const cityId = Number.parseInt(destination.code, 10);
    const images = Number.isNaN(cityId)
      ? undefined
      : await getPlaceImages([{ type: PlaceIdType.CityId, value: cityId }]);
    return {
      title: readText(tour.title) ?? '',
      id: idGenerator.generate(),
      city: destination,
      tripDuration,
      categories: [...categories],
      image: images?.[0]?.url,
      days,
      createdAt: dateGenerator.now(),
    };
  } catch {
    void errorMonitoring.recordErrorByName('TourPlannerAdapterFailure', {
      tourSearchPreferences: JSON.stringify(preferences),
    });
    return undefined;
  }
}

function adaptDay(entry: unknown): TourDay {
  if (!isRecord(entry) || !Array.isArray(entry.activities)) {
    throw new Error('A day without activities');
  }
  const { day, activities } = entry;
  return {
    day: typeof day === 'number' ? day : (readText(day) ?? ''),
    activities: activities.map(adaptActivity),
  };
}

const adaptActivity = (entry: unknown): TourActivity => {
  const { name, description } = isRecord(entry) ? entry : {};
  return { name: readText(name) ?? '', description: readText(description) ?? '' };
};
