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
  const content = JSON.stringify(event);
  const isRepeated = content === lastContent;
  lastContent = content;
  eventBus.publish(linkPathTypeKey, event, isRepeated);
};

let lastContent: string | undefined;

/** The bus drops the same link when it comes again within seconds. */
export const publishLinkEvent: PublishLinkEvent = withDependencies(
  atomicAction(_publishLinkEvent),
  ServiceKeys.PublisherSubscriber,
);
