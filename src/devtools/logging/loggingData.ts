import type {
  LoggingDataLevelTypes,
  LoggingDataTypes,
} from '../../core/services/developerLog/loggingVocabulary';

/** An entry of the developer log as the database keeps it. Everything but its id may be missing. */
export type LoggingData = {
  id: string;
  /** Ties the entries of one request together. */
  chainId: string | null;
  /** In milliseconds since 1970. */
  date: number | null;
  action: string | null;
  /** JSON text. */
  properties: string | null;
  dataType: LoggingDataTypes | null;
  level: LoggingDataLevelTypes | null;
};

export type LoggingDataColumn = keyof LoggingData;

/** The database gives it its id. */
export type NewLoggingData = Partial<Omit<LoggingData, 'id'>>;
