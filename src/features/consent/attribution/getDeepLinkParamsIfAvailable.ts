import { atomicAction } from '../../../core/di/atomicAction';
import type { AttributionData } from '../../../platform/installAttribution';

type DeepLinkParams = Readonly<Record<string, unknown>>;
export type GetDeepLinkParamsIfAvailable = (data?: AttributionData) => DeepLinkParams;

const NAMES = Array.from({ length: 10 }, (_, index) => `deep_link_sub${index + 1}`);

export const _getDeepLinkParamsIfAvailable = function getDeepLinkParamsIfAvailable(
  data: AttributionData = {},
): DeepLinkParams {
  return Object.fromEntries(NAMES.filter((name) => data[name]).map((name) => [name, data[name]]));
};

export const getDeepLinkParamsIfAvailable: GetDeepLinkParamsIfAvailable = atomicAction(
  _getDeepLinkParamsIfAvailable,
  {},
);
