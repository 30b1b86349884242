/** Entries of `encryptedKeys` lie in the encrypted storage, all others in the plain one. */
export const StorageKeys = {
  // Nothing reads these, `logInSystem` and the first versions ("V1"). Entries of earlier versions may still lie
  // under them, so their texts stay taken.
  searchHistoryKeys: {
    calendarSelection: 'search_calendar_selection',
    locationsSelection: 'search_location_selections',
    travellersSelection: 'search_travellers_selection',
    flightClassSelection: 'search_flight_class_selection',
  },
  networkKeys: { mptTokenVersion: 'md_ogg_jlndo_version' },
  encryptedKeys: {
    logInSystem: 'log_in_system',
    kestAuthToken: 'kest_auth_token',
    userSessionInfoV1: 'user_session_info',
    userSessionInfoV2: 'user_session_info_v2',
    travelBuddiesV1: 'travel_buddies_array',
    /** Followed by "_" and the account's hashed id. */
    travelBuddiesV2: 'travel_buddies_v2',
    mpToken: 'md_ogg_jlndo',
  },
  migrationKeys: {},
  gamesKeys: { trumkeloHighestScore: 'trumkelo_highest_score' },
  loggingDataKeys: { startDate: 'start_date' },
  savedCalendarEventsKeys: { savedEvents: 'saved_events' },
} as const;
