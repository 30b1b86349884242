type BookingWebPage = { bookingId: number; kestFrontEndBaseUrl: string; businessProfileId: string };

/** The booking's page on the customers' account site. */
export function getBookingWebviewUrl({
  bookingId,
  kestFrontEndBaseUrl,
  businessProfileId,
}: BookingWebPage): string {
  const url = new URL(`/account/orders/${bookingId}`, kestFrontEndBaseUrl);
  url.search = new URLSearchParams({
    businessProfileId,
    channel: 'APP',
    chatEntryPoint: 'MOBILE',
  }).toString();
  return url.href;
}
