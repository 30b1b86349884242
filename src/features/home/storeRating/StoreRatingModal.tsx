import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { AskFeedbackModal } from './AskFeedbackModal';
import { NegativeFeedbackModal } from './NegativeFeedbackModal';
import { storeRatingHelper } from './storeRatingHelper';
import { type StoreRatingTouchPoint, touchPointsAnalyticMapping } from './storeRatingTouchPoint';

/** The steps that wait for the traveller. The store's stars and the form end the dialogue at once. */
enum RatingSteps {
  Hidden = 0,
  CustomModal = 1,
  NegativeResponse = 2,
}

/** The first sheet has slid away by then. */
const NEXT_SHEET_DELAY = 500;

type Props = {
  /** A question is due. */
  visible: boolean;
  touchPoint: StoreRatingTouchPoint | null;
  isFocused: boolean;
  onFinish: () => void;
};

/** Who likes the app is led to the store's stars, who doesn't to a form that asks why. */
export function StoreRatingModal({ visible, touchPoint, isFocused, onFinish }: Props) {
  const [step, setStep] = useState(RatingSteps.Hidden);
  const [isSecondSheetDue, setIsSecondSheetDue] = useState(false);

  const log = (event: 'app_feedback_popup' | 'internal_review_popup', event_label: string) => {
    const event_action = touchPoint ? touchPointsAnalyticMapping[touchPoint] : undefined;
    void AnalyticsTrackerApi.getInstance().log(event, { event_label, event_action });
  };
  const finish = () => {
    setStep(RatingSteps.Hidden);
    onFinish();
  };
  const openStoreReview = () => {
    if (touchPoint) {
      storeRatingHelper.openNativeModal(touchPoint);
    }
    finish();
  };
  const begin = useEffectEvent(() => {
    if (step !== RatingSteps.Hidden || !touchPoint) {
      return;
    }
    if (storeRatingHelper.shouldShowDoubleStepRatingFor(touchPoint)) {
      setStep(RatingSteps.CustomModal);
      log('app_feedback_popup', 'shown');
    } else {
      openStoreReview();
    }
  });
  useEffect(() => {
    if (!visible) {
      setStep(RatingSteps.Hidden);
    } else if (isFocused) {
      begin();
    }
  }, [visible, isFocused]);

  const isSecondSheetNext = step === RatingSteps.NegativeResponse && isFocused;
  useEffect(() => {
    if (!isSecondSheetNext) {
      return undefined;
    }
    const timer = setTimeout(() => setIsSecondSheetDue(true), NEXT_SHEET_DELAY);
    return () => {
      clearTimeout(timer);
      setIsSecondSheetDue(false);
    };
  }, [isSecondSheetNext]);

  return (
    <>
      <AskFeedbackModal
        visible={step === RatingSteps.CustomModal && isFocused}
        onClose={() => {
          log('app_feedback_popup', 'closed');
          finish();
        }}
        onThumbsTap={(isGood) => {
          log('app_feedback_popup', isGood ? 'good' : 'bad');
          if (isGood) {
            openStoreReview();
          } else {
            setStep(RatingSteps.NegativeResponse);
            log('internal_review_popup', 'shown');
          }
        }}
      />
      <NegativeFeedbackModal
        visible={isSecondSheetDue}
        onClose={() => {
          log('internal_review_popup', 'closed');
          finish();
        }}
        onFeedbackTap={(isWilling) => {
          log('internal_review_popup', isWilling ? 'sure' : 'maybe another time');
          if (isWilling) {
            storeRatingHelper.openFeedbackForm();
          }
          finish();
        }}
      />
    </>
  );
}
