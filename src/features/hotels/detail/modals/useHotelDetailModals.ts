import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type {
  HotelDetailEventActions,
  HotelDetailEventLabels,
  HotelDetailScreenNames,
} from '../tracking/hotelDetailEvents';
import { hotelDetailTrackingHelper } from '../tracking/hotelDetailTrackingHelper';

/** What analytics call the modal and its exits. */
export type ModalTracking = {
  appScreenName: HotelDetailScreenNames;
  eventAction: HotelDetailEventActions;
  primaryCtaEventLabel: HotelDetailEventLabels;
  secondaryCtaEventLabel: HotelDetailEventLabels;
  dismissEventLabel: HotelDetailEventLabels;
};

function logShown({ appScreenName, eventAction }: ModalTracking) {
  hotelDetailTrackingHelper().logModalShown(appScreenName, eventAction);
}

function logExit({ appScreenName, eventAction }: ModalTracking, label: HotelDetailEventLabels) {
  hotelDetailTrackingHelper().logModalCtaClicked(appScreenName, eventAction, label);
}

/** Keeps the modal that offers another try. */
export function useHotelDetailGenericErrorModal(
  retry: () => void,
  tracking: ModalTracking,
  shouldGoBack = true,
) {
  const navigation = useNavigation();
  const [genericErrorModalVisible, setIsVisible] = useState(false);
  return {
    genericErrorModalVisible,
    showGenericErrorModal: () => {
      setIsVisible(true);
      logShown(tracking);
    },
    onGenericErrorPrimaryCta: () => {
      setIsVisible(false);
      retry();
      logExit(tracking, tracking.primaryCtaEventLabel);
    },
    onGenericErrorSecondaryCta: () => {
      setIsVisible(false);
      if (shouldGoBack) {
        navigation.goBack();
      }
      logExit(tracking, tracking.secondaryCtaEventLabel);
    },
    onGenericErrorDismiss: () => {
      setIsVisible(false);
      logExit(tracking, tracking.dismissEventLabel);
    },
  };
}

/** Keeps the modal that says that rooms are gone, and that the traveller has read it. */
export function useHotelDetailSoldOutModal(tracking: ModalTracking, onPrimaryCta?: () => void) {
  const navigation = useNavigation();
  const [soldOutModalVisible, setIsVisible] = useState(false);
  const [soldOutFooter, setSoldOutFooter] = useState(false);
  const close = () => {
    setIsVisible(false);
    setSoldOutFooter(true);
  };
  return {
    soldOutModalVisible,
    soldOutFooter,
    showSoldOutModal: () => {
      setIsVisible(true);
      logShown(tracking);
    },
    onPrimaryCtaPress: () => {
      close();
      onPrimaryCta?.();
      logExit(tracking, tracking.primaryCtaEventLabel);
    },
    onSecondaryCtaPress: () => {
      close();
      navigation.goBack();
      logExit(tracking, tracking.secondaryCtaEventLabel);
    },
    onSoldOutModalDismiss: () => {
      close();
      logExit(tracking, tracking.dismissEventLabel);
    },
    resetSoldOutFooter: () => setSoldOutFooter(false),
  };
}
