import { Color } from '../ui/tokens/color';
import { FontFamily } from '../ui/tokens/fonts';
import type { AlertContent } from './alert';

const DEFAULT_BUTTON = 'OK';

/** In the fonts of every screen: without a connection no other one arrives. */
const style = `
.app-alert { box-sizing: border-box; width: min(320px, calc(100vw - 48px)); padding: 24px; border: 0; border-radius: 16px; color: ${Color.gray800}; background: ${Color.gray0}; text-align: center; font: 16px/1.4 "${FontFamily.ubuntuRegular}", sans-serif; }
.app-alert::backdrop { background: ${Color.dark_overlay}; }
.app-alert h2 { margin: 0 0 8px; font: 20px/1.3 "${FontFamily.ubuntuBold}", sans-serif; }
.app-alert p { margin: 0 0 20px; }
.app-alert button { width: 100%; min-height: 48px; border: 0; border-radius: 4px; color: ${Color.gray0}; background: ${Color.primary400}; font: 16px "${FontFamily.ubuntuRegular}", sans-serif; cursor: pointer; }`;

function element(name: string, text: string): HTMLElement {
  const made = document.createElement(name);
  made.textContent = text;
  return made;
}

const findOpenDialog = () => document.querySelector<HTMLDialogElement>('dialog[open]');

const stopOnItsWay = (event: KeyboardEvent) => event.stopPropagation();

/** The dialog closes when the key goes down. A sheet below it would hear the key come up, and close as well. */
function keepEscapeFromSheets({ key }: KeyboardEvent): void {
  if (key === 'Escape' && findOpenDialog()) {
    window.addEventListener('keyup', stopOnItsWay, { capture: true, once: true });
  }
}

/** The browser's own alert stops everything, the app's work included. */
export const alert = {
  show({ title, message, button = DEFAULT_BUTTON }: AlertContent): void {
    const dialog = document.createElement('dialog');
    dialog.className = 'app-alert';
    dialog.setAttribute('aria-label', title);
    const confirm = element('button', button);
    confirm.addEventListener('click', () => dialog.close());
    dialog.addEventListener('close', () => dialog.remove());
    dialog.append(element('style', style), element('h2', title), element('p', message), confirm);
    // A quick second press on a button brings a second one.
    findOpenDialog()?.close();
    document.body.append(dialog);
    dialog.showModal();
    // However often it is added, it hears each key once.
    window.addEventListener('keydown', keepEscapeFromSheets, true);
  },
};
