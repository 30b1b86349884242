const SHORTEST_PASSWORD = 8;

export const accountPasswordValidator = {
  validate: (password: string | null | undefined): boolean => (password?.length ?? 0) >= SHORTEST_PASSWORD,
  validateConfirmation: (password: string, confirmation: string | null): boolean =>
    password === (confirmation ?? ''),
};
