export const AuthenticationUserProperty = { LoggedIn: 'logged_in', LoginType: 'login_type' } as const;
