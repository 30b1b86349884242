// Support offers no services to others yet.
export {};
