import type { HttpRequestConfiguration } from '../../../platform/httpClient';
import { BetaFeatureKey } from '../../services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../services/betaFeatures/getValueForBetaFeatureKey';
import { LoggingDataLevelTypes, LoggingDataTypes } from '../../services/developerLog/loggingVocabulary';
import { sendToDeveloperLog } from '../../services/developerLog/sendToDeveloperLog';
import { maskSecrets } from '../../services/secrets';
import type { NetworkingClientParameter } from '../endpoints/networkingClientParameter';
import { TRACE_ID_HEADER } from './createTracingHeaders';
import type { NetworkingClientErrorCodes } from './networkingClientErrorCodes';
import type { NetworkingClientOptions } from './networkingClientOptions';
import { type RawResponse, readHeader } from './reply';

export const NetworkCallTypes = { Get: 'get', Post: 'post', Put: 'put', Delete: 'delete' } as const;
export type NetworkCallTypes = (typeof NetworkCallTypes)[keyof typeof NetworkCallTypes];

const NetworkTransferTypes = { Request: 'request', Response: 'response', Error: 'error' } as const;

/** One call of the client. Its id is that of its trace, or one of its own on a cache hit. */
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

/** A back end may file the call under a trace of its own, and says so in its reply. */
const asAnswered = (call: NetworkCall, reply: unknown): NetworkCall => ({
  ...call,
  id: readHeader(reply, TRACE_ID_HEADER) || call.id,
});

export function publishLoggingEventForResponse(call: NetworkCall, reply: RawResponse): void {
  const { status, statusText, data } = reply;
  publish(asAnswered(call, reply), LoggingDataLevelTypes.Info, {
    transferType: NetworkTransferTypes.Response,
    response: { status, statusText, data },
  });
}

export function publishLoggingEventForError(
  call: NetworkCall,
  error: unknown,
  errorCode?: NetworkingClientErrorCodes,
): void {
  publish(asAnswered(call, error), LoggingDataLevelTypes.Error, {
    transferType: NetworkTransferTypes.Error,
    error,
    errorCode,
  });
}
