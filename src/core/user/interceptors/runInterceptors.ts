import type { HttpRequestConfiguration, HttpResponse } from '../../../platform/httpClient';
import type { Interceptor } from './interceptor';
import { mpTokenResponseSuccessInterceptor } from './mpTokenResponseSuccessInterceptor';
import { refreshTokenResponseErrorInterceptor } from './refreshTokenResponseErrorInterceptor';

type List<Subject, Outcome = void> = readonly Interceptor<Subject, Outcome>[];

const networkRequestConfigInterceptors: List<HttpRequestConfiguration> = [];
const networkRequestErrorInterceptors: List<unknown> = [];
const networkResponseSuccessInterceptors: List<HttpResponse> = [mpTokenResponseSuccessInterceptor];
const networkResponseErrorInterceptors: List<unknown, HttpResponse> = [refreshTokenResponseErrorInterceptor];

/** One after the other. What an interceptor fails with is its own affair: the request goes on. */
async function runAll<Subject>(subject: Subject, interceptors: List<Subject>): Promise<void> {
  for (const interceptor of interceptors) {
    try {
      if (await interceptor.shouldHandle(subject)) {
        await interceptor.handle(subject);
      }
    } catch {}
  }
}

export const onRequestConfigInterceptors = (
  configuration: HttpRequestConfiguration,
  interceptors = networkRequestConfigInterceptors,
) => runAll(configuration, interceptors);

export const onRequestErrorInterceptors = (
  failure: unknown,
  interceptors = networkRequestErrorInterceptors,
) => runAll(failure, interceptors);

export const onResponseSuccessInterceptors = (
  response: HttpResponse,
  interceptors = networkResponseSuccessInterceptors,
) => runAll(response, interceptors);

/** The first interceptor that applies decides what becomes of the failure: a reply, or another failure. */
export async function onResponseErrorInterceptors(
  failure: unknown,
  interceptors = networkResponseErrorInterceptors,
): Promise<HttpResponse> {
  for (const interceptor of interceptors) {
    if (await interceptor.shouldHandle(failure)) {
      return interceptor.handle(failure);
    }
  }
  throw failure;
}
