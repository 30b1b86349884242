import type { Account } from '../accounts';
import { Html, html, logo, page } from '../html';
import { portrait } from '../pictureAddresses';
import { onThisMachine } from '../sandboxAddress';
import type { Language } from '../world/languages';
import { type SignInTexts, signInTexts } from './signInTexts';

interface SignInPage {
  accounts: readonly Account[];
  language: Language;
  isSignUp: boolean;
  email?: string;
  problem?: keyof SignInTexts;
}

/** How the provider tells a cancelled sign-in. */
const CANCELLED = 'End-User aborted interaction';

/** Failures that a traveller can't cause by hand. */
const refusals = [
  ['Cancel', CANCELLED],
  ['E-mail not confirmed', 'EMAIL_VERIFICATION_PENDING'],
  ['Account blocked', 'user is blocked'],
  ['Provider out of order', 'server_error'],
] as const;

const styles = new Html(`<style>
main { max-width: 420px; margin: 0 auto; padding: 20px 16px 32px; display: grid; gap: 16px; }
header { display: flex; justify-content: space-between; align-items: center; }
label { display: block; position: relative; margin: 0 0 12px; color: var(--soft); }
label span { position: absolute; top: 8px; left: 17px; font-size: 11px; line-height: 16px; }
input { display: block; width: 100%; height: 56px; padding: 20px 16px 4px; border: 1px solid transparent; border-radius: 8px; background: var(--ground); font: 16px "Ubuntu", sans-serif; color: var(--ink); }
input:focus { border-color: var(--ink); outline: none; }
.wide { width: 100%; margin-top: 4px; }
.problem { margin: 0 0 12px; padding: 10px 14px; border-radius: 8px; background: #ffe9eb; color: #b00012; }
.people { display: grid; gap: 4px; margin: 8px -8px -8px; }
.person { display: flex; align-items: center; gap: 12px; width: 100%; min-height: 60px; padding: 8px; border-radius: 8px; background: none; box-shadow: none; color: inherit; text-align: left; }
.person:hover { background: #f2f7fb; filter: none; }
.person img { flex: none; width: 44px; height: 44px; border-radius: 22px; }
.person b { display: block; }
.person .soft { display: block; line-height: 1.3; }
.quiet { min-height: 44px; padding: 0 12px; background: none; box-shadow: none; color: var(--brand); }
summary { min-height: 44px; line-height: 44px; cursor: pointer; }
</style>`);

/** Asks who is there, or signs somebody up. */
export function signInPage({ accounts, language, isSignUp, email, problem }: SignInPage): string {
  const text = signInTexts[language];
  return page(
    isSignUp ? text.signUp : text.signIn,
    html`${styles}<main>
<header>${logo}<form method="post"><button class="quiet" name="refuse" value="${CANCELLED}">${text.cancel}</button></form></header>
<form class="card" method="post">
<h1>${isSignUp ? text.signUp : text.welcome}</h1>
<p class="soft">${isSignUp ? text.signUpReason : text.reason}</p>
${problem && html`<p class="problem" role="alert">${text[problem]}</p>`}
<label><span>${text.email}</span><input name="email" type="email" autocomplete="email" value="${email}" required></label>
<label><span>${text.password}</span><input name="password" type="password" autocomplete="${isSignUp ? 'new-password' : 'current-password'}" required></label>
<button class="wide">${isSignUp ? text.signUpButton : text.signIn}</button>
</form>
${!isSignUp && peopleToChoose(accounts, language)}
${
  language === 'en' &&
  html`<details class="small"><summary>Play a failure</summary><form method="post">
${refusals.map(([name, reason]) => html`<button class="quiet" name="refuse" value="${reason}">${name}</button>`)}
</form></details>`
}
</main>`,
    language,
  );
}

function peopleToChoose(accounts: readonly Account[], language: Language): Html {
  const text = signInTexts[language];
  // What is special about them is told to testers, in English.
  const describe = ({ about, email }: Account) => (language === 'en' ? about : email);
  return html`<form class="card" method="post">
<b>${text.people}</b>
<div class="small soft">${text.peopleHint}</div>
<div class="people">${accounts.map((account) => {
    const { id, email, confirmed, profile } = account;
    return html`
<button class="person" name="account" value="${id}"><img src="${onThisMachine(portrait(id))}" alt="">
<span><b>${profile.name ? `${profile.name} ${profile.lastName}` : email}</b><span class="small soft">${confirmed ? describe(account) : text.unconfirmed}</span></span></button>`;
  })}</div>
</form>`;
}
