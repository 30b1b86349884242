import { uuidGenerator } from '../../services/tools/uuidGenerator';

export type TracingRecord = { appName: string; methodName: string; hostId: string };

export const TRACE_ID_HEADER = 'X-VT-tracing-traceId';

/** Ties a request to what the back ends log of it. Every call begins a trace of its own. */
export function createTracingHeaders({ appName, hostId }: TracingRecord): Record<string, string> {
  return {
    'x-vt-tracing-appname': appName,
    'x-vt-tracing-hostid': hostId,
    [TRACE_ID_HEADER]: uuidGenerator.generate(),
    'x-vt-tracing-spanid': uuidGenerator.generate(),
  };
}
