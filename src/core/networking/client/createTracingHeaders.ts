import { uuidGenerator } from '../../services/tools/uuidGenerator';

export type TracingRecord = {
  appName: string;
  methodName: string;
  hostId: string;
  /** Of the trace that the request continues. */
  traceId?: string;
  spanId?: string;
};

export const TRACE_ID_HEADER = 'X-VT-tracing-traceId';

/** Ties a request to what the back ends log of it. Without a trace to continue it begins one. */
export function createTracingHeaders({
  appName,
  hostId,
  traceId = uuidGenerator.generate(),
  spanId = uuidGenerator.generate(),
}: TracingRecord): Record<string, string> {
  return {
    'x-vt-tracing-appname': appName,
    'x-vt-tracing-hostid': hostId,
    [TRACE_ID_HEADER]: traceId,
    'x-vt-tracing-spanid': spanId,
  };
}

export type CreateTracingHeaders = typeof createTracingHeaders;
