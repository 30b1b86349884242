import { localizePlaceholderText } from '../checkin/getLocalizedValueForPlaceholderMap';

/** "3 travellers", for who doesn't see the icon beside the number. */
export function describeTravellers(quantity: string): string {
  const name = quantity === '1' ? 'traveller' : 'travellers';
  return localizePlaceholderText({
    key: `mobile_app.trip_details.summary.booking_detail.${name}`,
    placeholders: { quantity },
  });
}
