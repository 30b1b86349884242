import { BetaFeatureKey } from '../../services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../services/betaFeatures/getValueForBetaFeatureKey';

// The placeholders only have the right form.
const PROD_MOBILE_KEY = process.env.EXPO_PUBLIC_MOBILE_KEY || '00000000000000000000000000000000';
const QA_MOBILE_KEY = process.env.EXPO_PUBLIC_QA_MOBILE_KEY || '11111111111111111111111111111111';

/** The key that the API gateway asks for. */
export class QortivApiKeyProvider {
  constructor(private readonly getBetaFeature: (key: BetaFeatureKey) => boolean | undefined) {}

  get(): string {
    return this.getBetaFeature(BetaFeatureKey.QaEnv) ? QA_MOBILE_KEY : PROD_MOBILE_KEY;
  }
}

export const qortivApiKeyProvider = new QortivApiKeyProvider(getValueForBetaFeatureKey);
