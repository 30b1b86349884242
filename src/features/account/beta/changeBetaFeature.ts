import { atomicAction } from '../../../core/di/atomicAction';
import { type BetaFeature, BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../../core/services/betaFeatures/betaFeaturesStore';
import { userStore } from '../../../core/stores/userStore';
import { clearUserStorage } from '../../../core/user/session/clearUserStorage';
import { trelmoDistributedSessionService } from '../../../core/user/session/trelmoDistributedSessionService';
import { alert } from '../../../platform/alert';
import { getCrmInstance } from '../../consent/crm/getCrmInstance';
import { syncCrmEnvironment } from '../../consent/crm/syncCrmEnvironment';

const EMAIL_FIELD_ID = 3;

// For the company's staff, who all read English.
const RESTART_ALERT = {
  title: 'Restart Required',
  message:
    'This feature requires a restart to work properly. Please restart the app to make the changes effective.',
  button: 'OK',
};

function change(makeEnabled: (feature: BetaFeature) => boolean): void {
  betaFeaturesStore.setState(({ betaFeatures }) => ({
    betaFeatures: betaFeatures.map((feature) => ({ ...feature, enabled: makeEnabled(feature) })),
  }));
}

/** Nothing else happens: who switched the other back ends on stays signed in there until the next change. */
export const resetAllBetaFeatures = () => change(() => false);

async function clearContact(): Promise<void> {
  await (await getCrmInstance())?.clearContact();
}

// Whatever becomes of the contact, the messages have to change over to the other environment.

const unbindUser = atomicAction(async function unbindUser() {
  await clearContact();
});

const bindKnownUser = atomicAction(async function bindKnownUser() {
  const email = userStore.getState().user.data?.contactInfo.email;
  if (email) {
    await (await getCrmInstance())?.setContact(EMAIL_FIELD_ID, email);
  } else {
    await clearContact();
  }
});

/** Sessions and push messages belong to one environment. */
async function followChange(key: BetaFeatureKey, enabled: boolean): Promise<void> {
  switch (key) {
    case BetaFeatureKey.QaEnv:
      await trelmoDistributedSessionService.removeSession();
      await clearUserStorage();
      break;
    case BetaFeatureKey.InternationalTestBp:
    case BetaFeatureKey.UkTestBp:
      await trelmoDistributedSessionService.removeSession();
      break;
    case BetaFeatureKey.DevPushNotificationChannel:
      if (enabled) {
        await syncCrmEnvironment();
        await bindKnownUser();
      } else {
        await unbindUser();
        await syncCrmEnvironment();
      }
      break;
  }
}

export const changeBetaFeature = atomicAction(async function changeBetaFeature(
  { key, restartRequired }: BetaFeature,
  enabled: boolean,
) {
  change((feature) => (feature.key === key ? enabled : feature.enabled));
  if (restartRequired) {
    alert.show(RESTART_ALERT);
  }
  await followChange(key, enabled);
});
