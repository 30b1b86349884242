/** The pages of help and of the law, in the displayed language. */
export type SupportUrls = {
  shareFeedback?: string;
  generalTermsAndConditions?: string;
  generalPrivacyPolicy?: string;
  loginTermsAndConditions?: string;
  loginPrivacyPolicy?: string;
  plusTermsAndConditions: string;
  callCenterPrivacyPolicy: string;
};
