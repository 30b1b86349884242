import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { GetCrmInstance } from './getCrmInstance';

export type TrackCrmEvent = (name: string, attributes?: Readonly<Record<string, string>>) => Promise<void>;

/** Lost without a word while the service isn't set up; a failure reaches the caller. */
export const _trackCustomEmarsysEvent = async function trackCustomEmarsysEvent(
  getCrmInstance: GetCrmInstance,
  name: string,
  attributes: Readonly<Record<string, string>> = {},
): Promise<void> {
  const crm = await getCrmInstance();
  await crm?.trackCustomEvent(name, attributes);
};

export const trackCustomEmarsysEvent: TrackCrmEvent = withDependencies(
  _trackCustomEmarsysEvent,
  ServiceKeys.GetCrmInstance,
);

export const _trackCrmEvent = async function trackCrmEvent(
  trackCustomEvent: TrackCrmEvent,
  name: string,
  attributes?: Readonly<Record<string, string>>,
): Promise<void> {
  await trackCustomEvent(name, attributes);
};

/** Sends nothing about the traveller without consent: callers check it. */
export const trackCrmEvent: TrackCrmEvent = withDependencies(
  atomicAction(_trackCrmEvent),
  ServiceKeys.TrackEmarsysCustomEvent,
);
