import { atomicAction } from '../../../core/di/atomicAction';
import type { LoggingEvent } from '../../../core/services/developerLog/loggingVocabulary';
import { maskSecrets } from '../../../core/services/secrets';
import { clock } from '../../../platform/clock';
import type { NewLoggingData } from '../loggingData';

/** In addresses, scripts and headers written as one text no field has the secret's name. The second are JSON Web Tokens. */
const SECRETS_IN_TEXT = [
  /((?:token|password|apikey|mobile-key|x-cv-mpt|authorization)(?:\\?["'])?\s*(?:=|:|%3D)\s*(?:\\?["'])?(?:Bearer |Basic )?)(?!null|undefined|true|false)[\w.~+/%-]{4,}=*/gi,
  /()\beyJ[\w-]{8,}\.[\w-]+\.[\w-]*/g,
];

/** By itself JSON makes an empty record of an error. */
function describeError(this: unknown, name: string, value: unknown): unknown {
  const original: unknown = Reflect.get(Object(this), name);
  return original instanceof Error
    ? Object.assign({ name: original.name, message: original.message }, original)
    : value;
}

/** The last place before the log: whatever a sender forgot to mask is masked here. */
function encode(properties: unknown): string | undefined {
  const text: string | undefined = JSON.stringify(maskSecrets(properties), describeError);
  return SECRETS_IN_TEXT.reduce((masked, secret) => masked?.replace(secret, '$1***'), text);
}

export const _adaptLoggingDataEventToLoggingData = function adaptLoggingDataEventToLoggingData(
  event?: Partial<LoggingEvent>,
): NewLoggingData {
  if (!event || Object.keys(event).length === 0) {
    return {};
  }
  const { action, properties, dataType, level, chainId } = event;
  return { date: clock.now(), action, properties: encode(properties), dataType, level, chainId };
};

export const adaptLoggingDataEventToLoggingData = atomicAction(_adaptLoggingDataEventToLoggingData);
