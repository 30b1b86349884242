import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { WebviewSession } from './sessions';

const shim = readFileSync(join(__dirname, 'pageShim.js'), 'utf8');

interface PageState {
  status: number;
  statusText?: string;
  /** No answer came from the page's server. */
  error?: string;
  /** The answer leads elsewhere. */
  redirect?: string;
  /** How far down the page opens. */
  top?: number;
}

/** Pages come in any character set, and "</script>" must not end the script early. */
function toSafeJson(value: unknown): string {
  return JSON.stringify(value).replace(
    /[<\u007f-\uffff]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}

/** The script that makes a page part of the app's web view. It removes itself: it may hold the login. */
export function makePageScript(id: string, session: WebviewSession, state: PageState): string {
  const { before, after, object } = session;
  const settings = toSafeJson({ session: id, before, after, object, ...state });
  return `<script>document.currentScript.remove();\n${shim.trim().replace(/;$/, '')}(${settings});</script>`;
}

/** Puts the script in front of everything that the page runs. */
export function addPageScript(page: string, script: string): string {
  const head = /<head[^>]*>/i.exec(page) ?? /^\s*<!doctype[^>]*>/i.exec(page);
  const start = head ? head.index + head[0].length : 0;
  return page.slice(0, start) + script + page.slice(start);
}
