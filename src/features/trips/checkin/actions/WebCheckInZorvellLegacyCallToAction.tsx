/*
 * Turns the state of a bought check-in into one of four displays: a request for documents, a
 * boarding pass button, a failure with a way to the airline, or a waiting message.
 * getCheckInZorvellAction reduces the record to an action, and that same action picks the
 * component and is passed to the press hook, so display and tap can't disagree. The message box
 * and the button are shared by the displays. Nothing is shown unless the booking is confirmed and
 * the check-in is active.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from '../../../../ui/components/buttons/CallToActionWithShadowAndIcon';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { type BookingFlightCheckIn, BookingStatus } from '../../bookingRecords';
import type { LegWithItinerary } from '../../timeline/flights/associateLegacyLegsWithItineraries';
import { useFormattedDate } from '../../timeline/useFormattedDate';
import type { TripDetailsItem } from '../../tripRecords';
import {
  CheckInZorvellAction,
  getCheckInZorvellAction,
  isWaitingForBoardingPass,
} from './checkInZorvellAction';
import { useCheckInZorvellPress } from './useCheckInZorvellPress';

type Props = {
  tripDetails: TripDetailsItem;
  legWithItinerary: LegWithItinerary;
  checkInInfo: BookingFlightCheckIn;
};

/** How far the automatic check-in of a leg is, and what the traveller can do about it. */
export function WebCheckInZorvellLegacyCallToAction({ tripDetails, legWithItinerary, checkInInfo }: Props) {
  // Has to stay above the early return: React needs the same hooks in the same order on each
  // render, and the booking's status may change between two of them.
  const press = useCheckInZorvellPress(tripDetails);
  if (tripDetails.legacy.status !== BookingStatus.Confirmed || !checkInInfo.isActive) {
    return null;
  }
  const action = getCheckInZorvellAction(checkInInfo);
  // Binds the leg and the action of this render, so the components below need no knowledge of
  // either.
  const onPress = () => press(legWithItinerary.leg, action);
  switch (action) {
    case CheckInZorvellAction.SubmitInfo:
      return <SubmitInfoCheckInAction onPress={onPress} />;
    case CheckInZorvellAction.BoardingPass:
      return <BoardingPassCheckInAction onPress={onPress} />;
    case CheckInZorvellAction.DefaultToManualCheckIn:
      return <AutoCheckInErrorAction onPress={onPress} />;
    // None has two meanings that are told apart further down: a check-in still processing, or done
    // without a document, gets the waiting message, while one with no status to act on renders
    // nothing.
    default:
      return <CheckInProcessingAction value={checkInInfo} />;
  }
}

type ActionProps = { onPress: () => void };

export function SubmitInfoCheckInAction({ onPress }: ActionProps) {
  return (
    <CheckInWithMessageBox
      icon="boardingPass"
      title={getLocalizedValueFor('app.my_bookings.details.flight.check_in.actions.submit_info.title')}
      description={getLocalizedValueFor(
        'app.my_bookings.details.flight.check_in.actions.submit_info.description',
      )}
    >
      <ActionButton
        icon="information"
        titleKey="app.my_bookings.details.flight.check_in.actions.submit_info.cta"
        onPress={onPress}
      />
    </CheckInWithMessageBox>
  );
}

/**
 * The press leads to the airline's check-in, by way of the DefaultToManualCheckIn action.
 */
export function AutoCheckInErrorAction({ onPress }: ActionProps) {
  return (
    <CheckInWithMessageBox
      icon="warning"
      title={getLocalizedValueFor('mobile_app.bookings.details.flight.check_in.actions.check_failed.title')}
      description={getLocalizedValueFor(
        'mobile_app.bookings.details.flight.check_in.actions.check_failed.description',
      )}
    >
      <ActionButton
        icon="warning"
        titleKey="mobile_app.bookings.details.flight.check_in.actions.check_failed.cta"
        onPress={onPress}
      />
    </CheckInWithMessageBox>
  );
}

/**
 * A bare button without the message box; the outer View just gives it the same bottom margin as
 * the boxes.
 */
export function BoardingPassCheckInAction({ onPress }: ActionProps) {
  return (
    <View style={styles.element}>
      <ActionButton
        icon="boardingPass"
        titleKey="app.my_bookings.details.flight.check_in.actions.boarding_pass.cta"
        onPress={onPress}
      />
    </View>
  );
}

/** Tells when the boarding passes come. That is an instant, told in the traveller's own time. */
export function CheckInProcessingAction({ value }: { value: BookingFlightCheckIn }) {
  // Undefined when there is no boarding pass record yet. Both formatting hooks still run, because
  // they must come before the return below.
  const estimatedTime = value.boardingPass?.estimatedTime;
  const time = useFormattedDate(estimatedTime, 'H:mm');
  const date = useFormattedDate(estimatedTime, 'D MMMM YYYY');
  // Sorts out the None cases: Processing passes, Done passes as long as no passenger has a
  // document URL, and other statuses end here with nothing shown.
  if (!isWaitingForBoardingPass(value)) {
    return null;
  }
  // The title uses the same translation key as the request for documents, so a change to that text
  // shows in both boxes. The description names a time only if time and date are both there;
  // otherwise the wording without them is used. The values are passed by position, so [time, date]
  // must keep the order the translated sentence expects.
  return (
    <CheckInWithMessageBox
      icon="boardingPass"
      title={getLocalizedValueFor('app.my_bookings.details.flight.check_in.actions.submit_info.title')}
      description={
        time && date
          ? getLocalizedWithPlaceHoldersValueFor(
              'mobile_app.bookings.details.flight.boarding_passes.pending.filled',
              [time, date],
            )
          : getLocalizedValueFor('mobile_app.bookings.details.flight.boarding_passes.pending.empty')
      }
    />
  );
}

type BoxProps = { icon: IconName; title: string; description?: string; children?: ReactNode };

/**
 * Description and children are optional, and their wrappers are left out with them. Otherwise the
 * waiting message, which has no button, would end in the empty padding of the button's View.
 */
export function CheckInWithMessageBox({ icon, title, description, children }: BoxProps) {
  return (
    <View style={[styles.element, styles.box]}>
      <View style={styles.titleLine}>
        <Icon name={icon} color={Color.gray800} />
        <Text style={styles.title}>{title}</Text>
      </View>
      {description ? <Text style={styles.description}>{description}</Text> : null}
      {children ? <View style={styles.button}>{children}</View> : null}
    </View>
  );
}

/**
 * Fixes the primary look in one place. Its props leave out `type`, so callers can't choose another
 * by mistake.
 */
const ActionButton = (button: { icon: IconName; titleKey: TranslationKey; onPress: () => void }) => (
  <CallToActionWithShadowAndIcon type={CallToActionWithShadowAndIconType.primary} {...button} />
);

const { left } = FontAlignment;

/**
 * The box has 4x side padding and the button takes 2x of it back with its negative margin, so 2x
 * remains on either side of the button. Changing one of the two shifts the other's effect.
 */
const styles = StyleSheet.create({
  element: { marginBottom: LayoutDimensions.spacing4x },
  box: {
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing3x,
    borderRadius: 8,
    backgroundColor: Color.gray50,
  },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
    flexShrink: 1,
  },
  description: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
    marginTop: LayoutDimensions.spacing,
  },
  button: {
    // Its words need the room on a narrow phone.
    marginHorizontal: -LayoutDimensions.spacing2x,
    paddingTop: LayoutDimensions.spacing3x,
    paddingBottom: LayoutDimensions.spacing,
  },
});
