// The home offers no services to others yet.
export {};
