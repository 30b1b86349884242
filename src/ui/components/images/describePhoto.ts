import { getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';

/** "Photo 4 of 11", for who can't see it. The index is counted from 0. */
export const describePhoto = (index: number, count: number) =>
  getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.detail.photo_position', [index + 1, count]);
