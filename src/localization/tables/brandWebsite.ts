/** The brand's website as texts name it. */
export const brandWebsite = 'www.vantoro.example';
