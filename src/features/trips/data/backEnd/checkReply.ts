import { isRecord } from '../../../../core/isRecord';
import { NetworkingClientErrorCodes } from '../../../../core/networking/client/networkingClientErrorCodes';
import type { BookingOrderList } from '../bookingOrder';
import type { TripDetailsReply, TripListReply, TripMergedListReply } from '../tripReplies';

// Tells the back end's replies from a Wi-Fi's login page and the like. What an entry lacks shows where it is adapted.

const dataOf = (reply: unknown) => (isRecord(reply) && isRecord(reply.data) ? reply.data : {});

export function isBookingOrderList(reply: unknown): reply is BookingOrderList {
  const { orders } = dataOf(reply);
  return Array.isArray(orders) && orders.length > 0;
}

export const isTripList = (reply: unknown): reply is TripListReply => Array.isArray(dataOf(reply).trips);

export const isTripMergedList = (reply: unknown): reply is TripMergedListReply =>
  isRecord(reply) && isRecord(reply.response) && Array.isArray(reply.response.data);

export const isTripDetails = (reply: unknown): reply is TripDetailsReply => isRecord(dataOf(reply).products);

/** How far into a file its mark may lie. */
const PDF_HEAD_CHARACTERS = 1368;

/** For files as base64 text. */
export function isPdf(content: unknown): boolean {
  try {
    return typeof content === 'string' && atob(content.slice(0, PDF_HEAD_CHARACTERS)).includes('%PDF-');
  } catch {
    return false;
  }
}

export function expectReply<T>(reply: unknown, isExpected: (reply: unknown) => reply is T): T {
  if (!isExpected(reply)) {
    const status = NetworkingClientErrorCodes.ResponseNotValid;
    throw Object.assign(new Error('The back end gave no trips'), { status });
  }
  return reply;
}
