import { Languages } from '../../../localization/languages';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';

export enum StarClassificationType {
  Stars = 0,
  Suns = 1,
}

/** Germans know a hotel's category by suns. */
export function getStarClassificationType(
  repository: Pick<
    typeof localizedTranslationRepository,
    'getCurrentDisplayedLanguageCode'
  > = localizedTranslationRepository,
): StarClassificationType {
  return repository.getCurrentDisplayedLanguageCode() === Languages.de
    ? StarClassificationType.Suns
    : StarClassificationType.Stars;
}
