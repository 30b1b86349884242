import { makePageScript } from './pageScript';

/** The app has its own header and menu, and a page fits the device like a screen does. */
const STANDARD_SCRIPT = `
var style = document.createElement('style');
style.textContent =
  '[data-region="user-menu"], [data-region="header"], [data-contenthub-id="navigation"] { display: none !important; }';
document.head.appendChild(style);
var viewport = document.createElement('meta');
viewport.name = 'viewport';
viewport.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0';
document.head.appendChild(viewport);`;

export class DefaultWebViewScriptGenerator {
  generate(customScript?: string | null): string {
    return makePageScript(STANDARD_SCRIPT, customScript ?? '');
  }
}
