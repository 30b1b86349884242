import type { HttpRequestConfiguration, HttpResponse } from '../../../platform/httpClient';
import { atomicAction } from '../../di/atomicAction';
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

export const onRequestConfigInterceptors = atomicAction(function onRequestConfigInterceptors(
  configuration: HttpRequestConfiguration,
  interceptors: List<HttpRequestConfiguration> = networkRequestConfigInterceptors,
) {
  return runAll(configuration, interceptors);
});

export const onRequestErrorInterceptors = atomicAction(function onRequestErrorInterceptors(
  failure: unknown,
  interceptors: List<unknown> = networkRequestErrorInterceptors,
) {
  return runAll(failure, interceptors);
});

export const onResponseSuccessInterceptors = atomicAction(function onResponseSuccessInterceptors(
  response: HttpResponse,
  interceptors: List<HttpResponse> = networkResponseSuccessInterceptors,
) {
  return runAll(response, interceptors);
});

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
