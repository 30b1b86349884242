import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import type { LocalNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import type { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { FlightPriceType } from '../../flights/flightPriceType';
import type { FlightSearchPreferences, TravellersRoom } from '../../search/model/searchRecords';
import { travellerHelper } from '../../search/model/travellerHelper';

export type SearchTravellers = Pick<FlightSearchPreferences, 'adultsNumber' | 'children'>;

type TravellersCartRequestCreateCartParameters = { type: 'CHILD' | 'INFANT' | 'ADULT'; age: number | null };
type UserCartRequestCreateCartParameters = {
  currency: string;
  ipAddress: string;
  locale: string;
  uuid: string;
};
type TracingInfoCreateCartParameters = { productCategory: 'F' };
type ProgramCartRequestCreateCartParameters = { id: string };

export type CartRequestCreateCartParameters = {
  idBusinessProfile: string;
  travellers: TravellersCartRequestCreateCartParameters[];
  user: UserCartRequestCreateCartParameters;
  touchPoint: string;
  actionId: string;
  tracingInfo: TracingInfoCreateCartParameters;
  program: ProgramCartRequestCreateCartParameters | null;
};

export class CorvantaCreateCartParameterBuilder {
  static readonly TOUCH_POINT = 'SHOPPING_FLIGHT_APP';

  constructor(
    private readonly businessProfileRetriever: Pick<
      LanguageAndPlatformBusinessProfileRetriever,
      'getBusinessProfile'
    >,
    private readonly translationRepository: Pick<LocalizedTranslationRepository, 'getCurrentDeviceLocale'>,
    private readonly networkUtility: Pick<LocalNetworkUtility, 'getIPAddress'>,
  ) {}

  async buildEmpty(
    { adultsNumber, children }: SearchTravellers,
    currency: string,
    uuid: string,
    actionId: string,
    priceType: string,
  ): Promise<CartRequestCreateCartParameters> {
    return {
      idBusinessProfile: this.businessProfileRetriever.getBusinessProfile(),
      travellers: this.buildTravellers([{ adultsNumber, children }]),
      user: {
        currency,
        ipAddress: await this.networkUtility.getIPAddress(),
        locale: this.translationRepository.getCurrentDeviceLocale(),
        uuid,
      },
      touchPoint: CorvantaCreateCartParameterBuilder.TOUCH_POINT,
      actionId,
      tracingInfo: { productCategory: 'F' },
      program: priceType === FlightPriceType.standard ? null : { id: priceType },
    };
  }

  /** Children first. One whose age isn't known counts as an infant. */
  buildTravellers(rooms: readonly TravellersRoom[]): TravellersCartRequestCreateCartParameters[] {
    const children = rooms[0]?.children ?? [];
    return [
      ...children.map((child) => ({
        type: travellerHelper.isChildInfant(child) ? ('INFANT' as const) : ('CHILD' as const),
        age: child.age ?? null,
      })),
      ...Array.from({ length: travellerHelper.getTotalAdultsNumber(rooms) }, () => ({
        type: 'ADULT' as const,
        age: null,
      })),
    ];
  }
}
