/** Entries of `encryptedKeys` lie in the encrypted storage, all others in the plain one. */
export const StorageKeys = {
  networkKeys: { mptTokenVersion: 'md_ogg_jlndo_version' },
  encryptedKeys: {
    kestAuthToken: 'kest_auth_token',
    userSessionInfoV2: 'user_session_info_v2',
    /** Followed by "_" and the account's hashed id. */
    travelBuddiesV2: 'travel_buddies_v2',
    mpToken: 'md_ogg_jlndo',
  },
  gamesKeys: { trumkeloHighestScore: 'trumkelo_highest_score' },
  loggingDataKeys: { startDate: 'start_date' },
  savedCalendarEventsKeys: { savedEvents: 'saved_events' },
} as const;
