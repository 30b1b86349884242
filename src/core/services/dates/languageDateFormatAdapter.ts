import { Languages } from '../../../localization/languages';
import {
  type LocalizedTranslationRepository,
  localizedTranslationRepository,
} from '../../../localization/localizedTranslationRepository';
import { DateFormat } from './dateFormat';

type Patterns = Readonly<Partial<Record<string, string>>>;

class DateFormatAdapter {
  constructor(private readonly patterns: Patterns) {}

  adapt(pattern: string): string | undefined {
    return this.patterns[pattern];
  }
}

export class DateFormatAdapterForDE extends DateFormatAdapter {
  constructor() {
    super({
      [DateFormat.DateMonth]: 'D. MMM',
      [DateFormat.DateMonthYear]: 'D. MMM YYYY',
      [DateFormat.ShortDayDateMonth]: 'ddd D. MMM',
      [DateFormat.ShortDayMonthDate]: 'ddd MMM DD',
    });
  }
}

export class DateFormatAdapterForEN extends DateFormatAdapter {
  constructor() {
    super({ [DateFormat.ShortMonthShortYear]: "MMM 'YY" });
  }
}

/** Gives a pattern the form that is usual in the displayed language. */
export class LanguageDateFormatAdapter {
  private readonly adapters: Readonly<Partial<Record<string, DateFormatAdapter>>> = {
    [Languages.de]: new DateFormatAdapterForDE(),
    [Languages.en]: new DateFormatAdapterForEN(),
    [Languages.enGB]: new DateFormatAdapterForEN(),
  };

  constructor(
    private readonly translations: Pick<
      LocalizedTranslationRepository,
      'getCurrentDisplayedLanguageCode'
    > = localizedTranslationRepository,
  ) {}

  adapt(pattern: string): string {
    return this.adapters[this.translations.getCurrentDisplayedLanguageCode()]?.adapt(pattern) ?? pattern;
  }
}
