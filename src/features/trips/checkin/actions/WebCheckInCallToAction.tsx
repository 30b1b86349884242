/*
 * Shows what the airline's check-in status allows for one leg: a notice that it is not open yet, a
 * button that starts it, or a closed notice with a link. The status picks the component, while the
 * trip and the itinerary go to the press handlers, which log an event and then navigate. The
 * components themselves just receive a ready onPress. Titles sent by the back end win over the
 * app's own.
 */
import { StyleSheet, View } from 'react-native';
import { unixDateGenerator } from '../../../../core/services/dates/dateServices';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { AlertBox } from '../../../../ui/components/alerts/AlertBox';
import { AlertHeaderSize, AlertType } from '../../../../ui/components/alerts/alertType';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from '../../../../ui/components/buttons/CallToActionWithShadowAndIcon';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import {
  type CheckInStatusContent,
  CheckInStatusStatus,
  type TripCheckInInfo,
  type TripDetailsItem,
  type TripItinerary,
} from '../../tripRecords';
import { localizePlaceholderText } from '../getLocalizedValueForPlaceholderMap';
import { webCheckInAnalyticsHelper } from '../webCheckInAnalyticsHelper';
import { onCheckInInfoPress, onWindowClosePress } from './openCheckIn';

type Props = { tripDetails: TripDetailsItem; itinerary?: TripItinerary; checkInInfo?: TripCheckInInfo };

/** The airline's own check-in, as far as it is for this leg. */
export function WebCheckInCallToAction({ tripDetails, itinerary, checkInInfo }: Props) {
  const checkInStatus = checkInInfo?.checkInStatus;
  // Both are needed: the status picks the component, and the itinerary gives the handlers the
  // leg's id and hasFlown its hops.
  if (!checkInStatus || !itinerary) {
    return null;
  }
  switch (checkInStatus.status) {
    case CheckInStatusStatus.NOT_OPEN_YET:
      return <CheckInNotOpenYetDisclaimer checkInStatus={checkInStatus} />;
    case CheckInStatusStatus.OPEN:
      return (
        <ManualCheckInAction
          onPress={() => onCheckInInfoPress(tripDetails, itinerary, webCheckInAnalyticsHelper)}
        />
      );
    case CheckInStatusStatus.CLOSED:
      return hasFlown(itinerary) ? null : (
        <WindowClosedCheckInAction
          checkInStatus={checkInStatus}
          onPress={() => onWindowClosePress(tripDetails, itinerary, webCheckInAnalyticsHelper)}
        />
      );
    // Other statuses, such as BOARDING_PASS_WAITING, and a status object without a status value
    // show nothing here.
    default:
      return null;
  }
}

/** From the day after the landing on nobody asks how to check in, and the boarding passes are gone, too. */
function hasFlown({ hops }: TripItinerary): boolean {
  // The last hop counts, so on a leg with a stopover the first landing does not hide the notice.
  // Without hops, at(-1) is undefined, the result is false and the closed notice stays visible.
  const landing = hops.at(-1)?.arrival.dateTime;
  return landing !== undefined && unixDateGenerator.isAfterInDays(unixDateGenerator.now(), landing);
}

/** The back end may send a status without its texts. Then the title is the app's own. */
export function CheckInNotOpenYetDisclaimer({ checkInStatus }: { checkInStatus: CheckInStatusContent }) {
  const { title, content } = checkInStatus;
  // The body has no fallback, unlike the title: without content the box is given no text for it.
  return (
    <AlertBox
      type={AlertType.generic}
      headerSize={AlertHeaderSize.Big}
      customIcon="clock"
      title={
        title
          ? localizePlaceholderText(title)
          : getLocalizedValueFor('mobile_app.trip_details.webcheckin.status.title.not_open_yet')
      }
      body={content && localizePlaceholderText(content)}
      style={styles.notOpenYet}
      testID="CheckInNotOpenYetDisclaimer"
    />
  );
}

/**
 * Knows nothing of the trip; the tap does whatever the parent bound to onPress.
 */
export function ManualCheckInAction({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.button} testID="ManualCheckInAction">
      <CallToActionWithShadowAndIcon
        type={CallToActionWithShadowAndIconType.primary}
        icon="check"
        titleKey="mobile_app.bookings.details.flight.check_in.actions.check_in.cta"
        onPress={onPress}
      />
    </View>
  );
}

/**
 * Fallback keys for a closed status that comes without texts. Title and link fall back separately,
 * so one may be the back end's and the other the app's.
 */
const CLOSED_TITLE = 'mobile_app.trip_details.webcheckin.status.title.closed';
const CLOSED_LINK = 'mobile_app.trip_details.webcheckin.status.content.closed';

type ClosedProps = { checkInStatus: CheckInStatusContent; onPress: () => void };

/**
 * Looks the texts up by key alone, whereas the not-open notice hands the whole text object to
 * localizePlaceholderText. A closed text with placeholders would therefore not get its values
 * here.
 */
export function WindowClosedCheckInAction({ checkInStatus: { title, content }, onPress }: ClosedProps) {
  return (
    <View style={styles.closed} testID="WindowClosedCheckInAction">
      <Icon name="information" color={Color.gray800} />
      <View style={styles.closedTexts}>
        <Text style={styles.closedTitle}>{getLocalizedValueFor(title?.key ?? CLOSED_TITLE)}</Text>
        <Touchable accessibilityRole="link" hitSlop={LINK_HIT_SLOP} onPress={onPress}>
          <Text style={styles.closedLink}>{getLocalizedValueFor(content?.key ?? CLOSED_LINK)}</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Declared below the component that reads it, which works because rendering happens after the
 * module has been evaluated. The bottom slop equals the box's padding, so the touch area of the
 * link reaches down to the edge of the box.
 */
const LINK_HIT_SLOP = { top: LayoutDimensions.spacing, bottom: LayoutDimensions.spacing4x };
const { left } = FontAlignment;

/**
 * In closedTexts, flex: 1 lets long texts wrap beside the icon, and flex-start keeps the link as
 * wide as its words instead of the whole column.
 */
const styles = StyleSheet.create({
  notOpenYet: { marginTop: 0, marginBottom: LayoutDimensions.spacing4x },
  button: { marginTop: LayoutDimensions.spacing3x, marginBottom: LayoutDimensions.spacing4x },
  closed: {
    flexDirection: 'row',
    gap: LayoutDimensions.spacing3x,
    marginBottom: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: 8,
    backgroundColor: Color.gray50,
  },
  closedTexts: { flex: 1, alignItems: 'flex-start' },
  closedTitle: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
  closedLink: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.primary400),
    textDecorationLine: 'underline',
  },
});
