import type { StackScreenProps } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { finishSignOut } from '../../core/user/session/finishSignOut';
import { appStore } from '../../features/home/appStore';
import { ConsentNavigationHelper } from '../../navigation/helpers/consentNavigationHelper';
import type { RootParamList } from '../../navigation/rootParamList';
import { loadFonts } from '../../platform/loadFonts';
import { afterArrival } from '../../ui/utilities/afterArrival';
import { networkStore } from '../connectivity/networkStore';
import { getStartUpTasks, getTimeSinceStartUp } from '../startUp/startUpWork';
import { ANIM_STEP_MS } from './animStep';
import { SplashAppUpdateModal } from './SplashAppUpdateModal';
import { SplashScreen } from './SplashScreen';
import { shouldGoToConsentOnboarding } from './shouldGoToConsentOnboarding';
import { useProgressLoading } from './useProgressLoading';

/** Gets the app ready and decides what the traveller sees first. */
export function LoadingSplashScreen({ route }: StackScreenProps<RootParamList, 'SplashScreen'>) {
  const { close } = route.params;
  const [tasks] = useState(getStartUpTasks);
  // Without its own fonts the app shows the system's.
  const [fonts] = useState(() => loadFonts().catch(() => undefined));
  const [isUpdatePromptVisible, setUpdatePromptVisible] = useState(false);
  const isUpdateAvailable = appStore((state) => state.isUpdateAvailable);
  const isLeaving = useRef(false);

  const openFirstScreen = async () => {
    await fonts;
    if (shouldGoToConsentOnboarding()) {
      ConsentNavigationHelper.navigateToConsentOnboarding(close);
    } else {
      close();
    }
    networkStore.setState({ isReadyToShowNetworkAlert: true });
    afterArrival(() => void finishSignOut());
  };

  const goOn = (pause = ANIM_STEP_MS) => {
    if (!isLeaving.current) {
      isLeaving.current = true;
      setUpdatePromptVisible(false);
      setTimeout(openFirstScreen, pause);
    }
  };

  // Every task that fails asks anew; the way is decided once.
  const decide = () => {
    if (appStore.getState().isUpdateAvailable && !isLeaving.current) {
      setUpdatePromptVisible(true);
    } else {
      goOn(ANIM_STEP_MS - getTimeSinceStartUp());
    }
  };

  const [currentStep, stepsCount] = useProgressLoading(tasks, decide, decide);

  return (
    <SplashScreen stepsCount={stepsCount} currentStep={currentStep}>
      {isUpdateAvailable && (
        <SplashAppUpdateModal visible={isUpdatePromptVisible} onSkipPress={() => goOn()} />
      )}
    </SplashScreen>
  );
}
