import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { publisherSubscriberService } from '../../core/services/events/publisherSubscriberService';
import type { LinkEvent, LinkParameters, LinkPathTypesKeys } from './linkPathTypesKeys';

type LinkEvents = { [Key in LinkPathTypesKeys]: LinkEvent };

declare module '../../core/services/events/publisherSubscriberService' {
  interface EventPayloads extends LinkEvents {}
}

export type PublishLinkEvent = (linkPathTypeKey: string, params?: LinkParameters) => void;

export const _publishLinkEvent = function publishLinkEvent(
  eventBus: Pick<typeof publisherSubscriberService, 'publish'>,
  linkPathTypeKey: string,
  params?: LinkParameters,
): void {
  const event: LinkEvent = { pathName: linkPathTypeKey, params };
  eventBus.publish(linkPathTypeKey, event);
};

/** The bus drops a second link to the same place within seconds. */
export const publishLinkEvent: PublishLinkEvent = withDependencies(
  atomicAction(_publishLinkEvent),
  ServiceKeys.PublisherSubscriber,
);
