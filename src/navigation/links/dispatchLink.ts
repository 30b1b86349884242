export type DispatchLink = (link: string, params?: Readonly<Record<string, unknown>>) => Promise<void>;

/** No link opens a screen yet. */
export const dispatchLink: DispatchLink = async () => undefined;
