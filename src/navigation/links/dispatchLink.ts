import { atomicAction } from '../../core/di/atomicAction';
import { LoggingDataLevelTypes, LoggingDataTypes } from '../../core/services/developerLog/loggingVocabulary';
import { sendToDeveloperLog } from '../../core/services/developerLog/sendToDeveloperLog';
import { appsFlyerDeepLinkHandler } from './appsFlyerDeepLinkHandler';
import { deepLinkAnalyticsHelper } from './deepLinkAnalyticsHelper';
import { DeepLinkError, type LinkHandler } from './linkHandler';
import type { LinkParameters } from './linkPathTypesKeys';
import { universalLinksHandler } from './universalLinksHandler';
import { widgetsDeepLinkHandler } from './widgets/widgetsDeepLinkHandler';

export type DispatchLink = (link: string, params?: LinkParameters) => Promise<void>;

const deepLinkHandlers: readonly LinkHandler[] = [
  widgetsDeepLinkHandler,
  appsFlyerDeepLinkHandler,
  universalLinksHandler,
];

const describe = (error: unknown) =>
  error instanceof DeepLinkError ? error.data : error instanceof Error ? error.message : String(error);

export const _dispatchLink = async function dispatchLink(
  link: string,
  params?: LinkParameters,
  handlers: readonly LinkHandler[] = deepLinkHandlers,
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
