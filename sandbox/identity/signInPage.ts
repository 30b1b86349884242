import { type Account, FIRST_PASSWORD } from '../accounts';
import { Html, html, logo, page } from '../html';
import { portrait } from '../pictureAddresses';
import { onThisMachine } from '../sandboxAddress';

interface SignInPage {
  accounts: readonly Account[];
  isSignUp: boolean;
  email?: string;
  problem?: string;
}

/** Failures that a traveller can't cause by hand. An empty reason is a cancelled sign-in. */
const refusals = [
  ['Cancel', ''],
  ['E-mail not confirmed', 'EMAIL_VERIFICATION_PENDING'],
  ['Account blocked', 'user is blocked'],
  ['Provider out of order', 'server_error'],
] as const;

const styles = new Html(`<style>
body { min-height: 100vh; background: linear-gradient(#d9ecfb, #f3f6f9 45%); }
main { max-width: 420px; margin: 0 auto; padding: 20px 16px 32px; display: grid; gap: 16px; }
header { display: flex; justify-content: space-between; align-items: center; }
label { display: block; margin: 0 0 12px; font-weight: 600; font-size: 14px; }
input { display: block; width: 100%; height: 48px; margin-top: 4px; padding: 0 14px; border: 1px solid #aeb9c6; border-radius: 10px; font: inherit; color: inherit; }
.wide { width: 100%; }
.problem { margin: 0 0 12px; padding: 10px 14px; border-radius: 10px; background: #fdeae5; color: #9c2f13; }
.people { display: grid; gap: 4px; margin: 8px -12px -8px; }
.person { display: flex; align-items: center; gap: 12px; width: 100%; min-height: 60px; padding: 8px 12px; border-radius: 12px; background: none; color: inherit; text-align: left; font-weight: 400; }
.person:hover { background: #eef5fb; filter: none; }
.person img { flex: none; width: 44px; height: 44px; border-radius: 22px; }
.person b { display: block; }
.person .soft { display: block; line-height: 1.3; }
.quiet { min-height: 44px; padding: 0 12px; background: none; color: var(--brand); }
summary { min-height: 44px; line-height: 44px; cursor: pointer; }
</style>`);

/** Asks who is there, or signs somebody up. */
export function signInPage({ accounts, isSignUp, email, problem }: SignInPage): string {
  return page(
    isSignUp ? 'Create your account' : 'Sign in',
    html`${styles}<main>
<header>${logo}<form method="post"><button class="quiet" name="refuse" value="">Cancel</button></form></header>
<form class="card" method="post">
<h1>${isSignUp ? 'Create your account' : 'Welcome back'}</h1>
<p class="soft">${isSignUp ? 'One place for all your trips.' : 'Sign in to see your trips and offers.'}</p>
${problem && html`<p class="problem" role="alert">${problem}</p>`}
<label>E-mail address<input name="email" type="email" autocomplete="email" value="${email}" required></label>
<label>Password<input name="password" type="password" autocomplete="${isSignUp ? 'new-password' : 'current-password'}" required></label>
<button class="wide">${isSignUp ? 'Create account' : 'Sign in'}</button>
</form>
${!isSignUp && peopleToChoose(accounts)}
<details class="small"><summary>Play a failure</summary><form method="post">
${refusals.map(([name, reason]) => html`<button class="quiet" name="refuse" value="${reason}">${name}</button>`)}
</form></details>
</main>`,
  );
}

function peopleToChoose(accounts: readonly Account[]): Html {
  return html`<form class="card" method="post">
<b>Travellers of this sandbox</b>
<div class="small soft">Choose one, or type the address with the password “${FIRST_PASSWORD}”.</div>
<div class="people">${accounts.map(
    ({ id, email, about, confirmed, profile }) => html`
<button class="person" name="account" value="${id}"><img src="${onThisMachine(portrait(id))}" alt="">
<span><b>${profile.name ? `${profile.name} ${profile.lastName}` : email}</b><span class="small soft">${confirmed ? about : 'Has to confirm the e-mail address first'}</span></span></button>`,
  )}</div>
</form>`;
}
