import type { LanguageEntryReader } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import type { TargetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { RunCounter } from '../../../core/runCounter';
import type { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import type { CallCenterProductType } from '../../../navigation/callCenterProductType';
import type { RemoteConfigSupportUrlsRetriever } from '../remoteConfigSupportUrlsRetriever';
import type { adaptCallCenterInformations, CallCenterInformations } from './callCenterInformations';
import type { CorvantaCallCenterService } from './corvantaCallCenterService';

export type BookingAssistanceView = {
  onLoadSuccess: (data: CallCenterInformations) => void;
  onLoadError: () => void;
};

/** Finds the sales phone line of the displayed language. */
export class BookingAssistancePresenter {
  private readonly runs = new RunCounter();

  constructor(
    private readonly view: BookingAssistanceView,
    private readonly service: Pick<CorvantaCallCenterService, 'getCallCenterSalesPhoneInfo'>,
    private readonly adapt: typeof adaptCallCenterInformations,
    private readonly translationRepository: Pick<
      LocalizedTranslationRepository,
      'getCurrentDisplayedLanguageCode'
    >,
    private readonly supportUrlsRetriever: Pick<RemoteConfigSupportUrlsRetriever, 'get'>,
    private readonly attributesRetriever: Pick<
      TargetBrandAttributesRetriever,
      'getCallCenterBrandNameConfiguration'
    >,
    private readonly languageExtractor: LanguageEntryReader,
  ) {}

  /** Whatever goes wrong, the view hears of it; of a request that a newer one has replaced it hears nothing. */
  async onInfoRequested(productType: CallCenterProductType): Promise<void> {
    const isCurrent = this.runs.begin();
    try {
      const { brand, country } = this.getValidBrandNameAndCountry();
      const language = this.translationRepository.getCurrentDisplayedLanguageCode();
      const reply = await this.service.getCallCenterSalesPhoneInfo(brand, country, language, productType);
      const data = this.adapt(reply, this.supportUrlsRetriever.get());
      if (isCurrent()) {
        this.view.onLoadSuccess(data);
      }
    } catch {
      if (isCurrent()) {
        this.view.onLoadError();
      }
    }
  }

  getValidBrandNameAndCountry(): { brand: string; country: string } {
    const configuration = this.languageExtractor.getTypedConfigBasedOnDeviceLanguage(
      this.attributesRetriever.getCallCenterBrandNameConfiguration(),
    );
    if (!configuration) {
      throw new Error('No call centre for this brand');
    }
    return configuration;
  }
}
