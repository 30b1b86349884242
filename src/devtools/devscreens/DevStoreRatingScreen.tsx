import { useState } from 'react';
import { UnixDateFormatter } from '../../core/services/dates/unixDateFormatter';
import { appStore } from '../../features/home/appStore';
import { storeRatingHelper } from '../../features/home/storeRating/storeRatingHelper';
import { TitledValues } from './TitledValues';

/** Why the app asks for a rating, or doesn't. */
export default function DevStoreRatingScreen() {
  const [formatter] = useState(() => new UnixDateFormatter());
  const navigationEvents = appStore((state) => state.navigationEvents);
  const lastShown = appStore((state) => state.lastShown);
  const modalVisible = appStore((state) => state.modalVisible);
  return (
    <TitledValues
      rows={[
        ['Configuration', JSON.stringify(storeRatingHelper.configuration)],
        ['Current navigationCount', String(navigationEvents)],
        ['Current lastShown', formatter.formatToFullTimezoneDate(lastShown)],
        ['Modal will be visible?', JSON.stringify(modalVisible)],
      ]}
    />
  );
}
