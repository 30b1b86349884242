const PARAMETER = 'link=';

/** An address typed by hand isn't encoded, and everything that follows belongs to it. */
function readLink(text: string): string | null {
  const start = text.indexOf(PARAMETER);
  const raw = start < 0 ? '' : text.slice(start + PARAMETER.length);
  return raw.includes('://') ? raw : new URLSearchParams(text.slice(1)).get('link');
}

/**
 * The browser's address stands for what opens the app on a phone: "/?link=ADDRESS" launches it with the address, and
 * "#link=ADDRESS" delivers one to the running app.
 */
export const links = {
  getInitialAddress: async (): Promise<string | null> => readLink(window.location.search) || null,

  subscribe(listener: (address: string) => void): () => void {
    const onHashChange = () => {
      const address = readLink(window.location.hash);
      if (address) {
        // The same link can come again.
        window.history.replaceState(
          window.history.state,
          '',
          window.location.pathname + window.location.search,
        );
        listener(address);
      }
    };
    window.addEventListener('hashchange', onHashChange);
    return () => window.removeEventListener('hashchange', onHashChange);
  },
};
