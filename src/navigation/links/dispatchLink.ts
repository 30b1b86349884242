import { atomicAction } from '../../core/di/atomicAction';
import { LoggingDataLevelTypes, LoggingDataTypes } from '../../core/services/developerLog/loggingVocabulary';
import { sendToDeveloperLog } from '../../core/services/developerLog/sendToDeveloperLog';
import { appsFlyerDeepLinkHandler } from './appsFlyerDeepLinkHandler';
import { deepLinkAnalyticsHelper } from './deepLinkAnalyticsHelper';
import { DeepLinkError, type LinkHandler } from './linkHandler';
import type { LinkParameters } from './linkPathTypesKeys';
import { universalLinksHandler } from './universalLinksHandler';

export type DispatchLink = (link: string, params?: LinkParameters) => Promise<void>;

const featureHandlers: (() => LinkHandler)[] = [];

/** For links that a feature reads itself. Its code loads with the first link. */
export function addLinkHandler(load: () => LinkHandler): void {
  featureHandlers.push(load);
}

const getLinkHandlers = (): readonly LinkHandler[] => [
  ...featureHandlers.map((load) => load()),
  appsFlyerDeepLinkHandler,
  universalLinksHandler,
];

const describe = (error: unknown) =>
  error instanceof DeepLinkError ? error.data : error instanceof Error ? error.message : String(error);

export const _dispatchLink = async function dispatchLink(
  link: string,
  params?: LinkParameters,
  handlers: readonly LinkHandler[] = getLinkHandlers(),
  analytics: typeof deepLinkAnalyticsHelper = deepLinkAnalyticsHelper,
): Promise<void> {
  try {
    for (const handler of handlers) {
      if (handler.shouldHandle(link)) {
        await handler.handle(link, params);
      }
    }
  } catch (error) {
    analytics.logLinkNotRecognized(describe(error));
    return;
  }
  analytics.logOpenLink(link, params);
  sendToDeveloperLog('DeepLink', LoggingDataTypes.DeepLink, LoggingDataLevelTypes.Info, {
    url: link,
    params,
  });
};

/** Carries out every link that reaches the app. One that nobody knows leaves the traveller where they are. */
export const dispatchLink: DispatchLink = atomicAction(_dispatchLink);
