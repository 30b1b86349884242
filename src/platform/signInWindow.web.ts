const NAME = 'sign-in';
const WIDTH = 500;
const HEIGHT = 650;

let opened: Window | null = null;

/** The window for the provider's page. Safari blocks one that isn't opened in the press itself, so it is empty at first. */
export const signInWindow = {
  open(): void {
    const left = Math.max(0, (window.screen.width - WIDTH) / 2);
    const top = Math.max(0, (window.screen.height - HEIGHT) / 2);
    opened = window.open('', NAME, `popup,width=${WIDTH},height=${HEIGHT},left=${left},top=${top}`);
  },

  /** Wherever the sign-in ended: before its page had come, too. */
  close(): void {
    opened?.close();
    opened = null;
  },

  isClosed: (): boolean => opened?.closed ?? false,

  options: { windowName: NAME },
};
