import { httpClient } from '../../../platform/httpClient';
import { atomicAction } from '../../di/atomicAction';
import { sessions } from '../session/sessions';
import {
  onRequestConfigInterceptors,
  onRequestErrorInterceptors,
  onResponseErrorInterceptors,
  onResponseSuccessInterceptors,
} from './runInterceptors';

/** Installs the rules that hold for every request. To be called once, when the app starts. */
export const _setupNetworkInterceptors = function setupNetworkInterceptors(
  requestConfigRunner = onRequestConfigInterceptors,
  requestErrorRunner = onRequestErrorInterceptors,
  responseSuccessRunner = onResponseSuccessInterceptors,
  responseErrorRunner = onResponseErrorInterceptors,
) {
  httpClient.interceptors.request.use(
    async (configuration) => {
      configuration.isSameSession ??= sessions.join();
      await requestConfigRunner(configuration);
      return configuration;
    },
    async (failure: unknown) => {
      await requestErrorRunner(failure);
      throw failure;
    },
  );
  httpClient.interceptors.response.use(
    async (response) => {
      await responseSuccessRunner(response);
      return response;
    },
    (failure: unknown) => responseErrorRunner(failure),
  );
};

export const setupNetworkInterceptors = atomicAction(_setupNetworkInterceptors);
