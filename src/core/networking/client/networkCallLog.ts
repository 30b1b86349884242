import type { HttpRequestConfiguration } from '../../../platform/httpClient';
import { BetaFeatureKey } from '../../services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../services/betaFeatures/getValueForBetaFeatureKey';
import { LoggingDataLevelTypes, LoggingDataTypes } from '../../services/developerLog/loggingVocabulary';
import { sendToDeveloperLog } from '../../services/developerLog/sendToDeveloperLog';
import { maskSecrets } from '../../services/secrets';
import type { NetworkingClientParameter } from '../endpoints/networkingClientParameter';
import type { NetworkingClientErrorCodes } from './networkingClientErrorCodes';
import type { NetworkingClientOptions } from './networkingClientOptions';

export const NetworkCallTypes = { Get: 'get', Post: 'post', Put: 'put', Delete: 'delete' } as const;
export type NetworkCallTypes = (typeof NetworkCallTypes)[keyof typeof NetworkCallTypes];

const NetworkTransferTypes = { Request: 'request', Response: 'response', Error: 'error' } as const;

/** One call of the client. All its entries carry its id: that of its trace, or one of its own on a cache hit. */
export type NetworkCall = { id: string; service: string; url: string; callType: NetworkCallTypes };

type Parameters = readonly NetworkingClientParameter[];

/** Without a configuration the call was answered from the cache. */
type CallDetails = {
  pathParams: Parameters;
  params: Parameters;
  networkingClientOptions: NetworkingClientOptions<boolean>;
  requestConfig?: HttpRequestConfiguration;
  data?: unknown;
};

const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

export function generateRandomId(): string {
  const randomCharacter = () => CHARACTERS[Math.floor(Math.random() * CHARACTERS.length)];
  return Array.from({ length: 6 }, randomCharacter).join('');
}

function publish(
  { id, service, url, callType }: NetworkCall,
  level: LoggingDataLevelTypes,
  properties: Record<string, unknown>,
): void {
  // Masking walks through the whole reply: not for a log that is off.
  if (!getValueForBetaFeatureKey(BetaFeatureKey.ShowLoggingTool)) {
    return;
  }
  const masked = maskSecrets({ service, id, url, callType, ...properties });
  sendToDeveloperLog(`${service} [${id}]`, LoggingDataTypes.Service, level, masked, id);
}

export function publishLoggingEventForCall(call: NetworkCall, details: CallDetails): void {
  const parameters = [...details.pathParams, ...details.params].map(({ key, value }) => `${key}=${value}`);
  publish(call, LoggingDataLevelTypes.Info, {
    urlWithParams: `${call.url}?${parameters.join('&')}`,
    transferType: NetworkTransferTypes.Request,
    ...details,
    cached: !details.requestConfig,
  });
}

export function publishLoggingEventForCallFromUrl(
  call: NetworkCall,
  options: NetworkingClientOptions<boolean>,
  cacheExpirationInMinutes: number | undefined,
  requestConfig?: HttpRequestConfiguration,
): void {
  publish(call, LoggingDataLevelTypes.Info, {
    transferType: NetworkTransferTypes.Request,
    params: { options, cacheExpirationInMinutes },
    cached: !requestConfig,
    requestConfig,
  });
}

export function publishLoggingEventForResponse(
  call: NetworkCall,
  { status, statusText, data }: { status: number; statusText: string; data: unknown },
): void {
  publish(call, LoggingDataLevelTypes.Info, {
    transferType: NetworkTransferTypes.Response,
    response: { status, statusText, data },
  });
}

export function publishLoggingEventForError(
  call: NetworkCall,
  error: unknown,
  errorCode?: NetworkingClientErrorCodes,
): void {
  publish(call, LoggingDataLevelTypes.Error, {
    transferType: NetworkTransferTypes.Error,
    error,
    errorCode,
  });
}
