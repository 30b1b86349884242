/** The kinds of developer-log records, as they are stored. */
export const LoggingDataTypes = {
  Screen: 'Screen',
  Service: 'Service',
  Error: 'Error',
  StateChange: 'StateChange',
  DeepLink: 'DeepLink',
  Navigation: 'Navigation',
  Analytics: 'Analytics',
  UserProperty: 'UserProperty',
  Webview: 'Webview',
  Assets: 'Assets',
} as const;
export type LoggingDataTypes = (typeof LoggingDataTypes)[keyof typeof LoggingDataTypes];

export const LoggingDataLevelTypes = {
  Debug: 'Debug',
  Info: 'Info',
  Warning: 'Warning',
  Error: 'Error',
} as const;
export type LoggingDataLevelTypes = (typeof LoggingDataLevelTypes)[keyof typeof LoggingDataLevelTypes];

/** Name under which developer-log events travel on the event bus. */
export const LOGGING_EVENT = 'LoggingEvent';

export type LoggingEvent = {
  action: string;
  dataType: LoggingDataTypes;
  /** Whoever sends an event masks the secrets in it (`maskSecrets`). */
  properties?: unknown;
  level: LoggingDataLevelTypes;
  /** Ties the events of one request together. */
  chainId?: string;
};

/** Never fails towards its caller. */
export type SendNewLoggingEvent = (
  action: string,
  dataType: LoggingDataTypes,
  level: LoggingDataLevelTypes,
  properties?: unknown,
  chainId?: string,
) => void;
