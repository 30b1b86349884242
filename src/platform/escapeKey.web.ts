/** For what lies over the app without being a sheet: those close by themselves, and come first. */
export const escapeKey = {
  subscribe(onPress: () => void): () => void {
    const listener = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && !document.querySelector('[role="dialog"][aria-modal="true"]')) {
        onPress();
      }
    };
    // Before the sheet that closes can be gone.
    window.addEventListener('keyup', listener, true);
    return () => window.removeEventListener('keyup', listener, true);
  },
};
