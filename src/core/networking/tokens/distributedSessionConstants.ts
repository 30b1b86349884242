/** The header names of the two session tokens. */
export const DistributedSessionConstants = {
  /** The multipurpose token, sent with requests and renewed by replies. */
  MPTokenHeader: 'x-cv-mpt',
  /** The account's access token without its "bearer" word. */
  KestTokenHeader: 'x-cv-kest-token',
} as const;
