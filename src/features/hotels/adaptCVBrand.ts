import { Brand } from './brand';

/** By the names under which the brands' apps are published. */
const brands: Readonly<Record<string, Brand | undefined>> = {
  Corvanta: Brand.CORVANTA,
  Vantoro: Brand.VANTORO,
  Pellimar: Brand.PELLIMAR,
  Quesko: Brand.QUESKO,
  Tovrin: Brand.TOVRIN,
};

export type AdaptCVBrand = (applicationName: string) => Brand | undefined;

export const adaptCVBrand: AdaptCVBrand = (applicationName) =>
  Object.hasOwn(brands, applicationName) ? brands[applicationName] : undefined;
