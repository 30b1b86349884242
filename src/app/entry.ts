import '../platform/runtime';
import { registerApp } from './registerApp';
import { restartInNewLanguage } from './restartInNewLanguage';

/** A phone asks for the root component as soon as the bundle has run, so nothing is awaited here. */
export function startApp(): void {
  registerApp();
  restartInNewLanguage();
}
