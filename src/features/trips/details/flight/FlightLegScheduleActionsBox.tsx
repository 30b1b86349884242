import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { HorizontalDivider } from '../../../../ui/components/layout/HorizontalDivider';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { BookingFlightPnrType } from '../../bookingFlightPnrType';
import type { BookingFlightLeg } from '../../bookingRecords';
import { hasActions, shouldDisplayETicket } from '../../data/bookingFlightLegHelpers';
import { ActionItem, ActionItemType } from '../ActionItem';

export type FlightLegScheduleActionsBoxProps = {
  leg: BookingFlightLeg;
  onPnrPress?: (type: BookingFlightPnrType) => void;
  onEticketPress: () => void;
};

/** The ways to the tickets and references of a flight leg. */
export const FlightLegScheduleActionsBox = memo(function FlightLegScheduleActionsBox({
  leg,
  onPnrPress,
  onEticketPress,
}: FlightLegScheduleActionsBoxProps) {
  const { confirmationCode, assistanceCode } = leg;
  if (!hasActions(leg)) {
    return null;
  }
  return (
    <View style={styles.box}>
      {shouldDisplayETicket(leg) && (
        <>
          <ActionItem
            label={getLocalizedValueFor('app.my_bookings.details.flight.eticket')}
            iconSource="eTicket"
            action={ActionItemType.Navigate}
            onPress={onEticketPress}
          />
          {(confirmationCode || assistanceCode) && <HorizontalDivider style={styles.divider} />}
        </>
      )}
      {confirmationCode && (
        <>
          <ActionItem
            label={getLocalizedValueFor('mobile_app.bookings.timeline.confirmation_code')}
            content={confirmationCode}
            iconSource="code"
            action={ActionItemType.Navigate}
            onPress={onPnrPress && (() => onPnrPress(BookingFlightPnrType.ConfirmationCode))}
          />
          {assistanceCode && <HorizontalDivider style={styles.divider} />}
        </>
      )}
      {assistanceCode && (
        <ActionItem
          label={getLocalizedValueFor('mobile_app.bookings.timeline.assistance_code')}
          content={assistanceCode}
          iconSource="code"
          action={ActionItemType.Navigate}
          onPress={onPnrPress && (() => onPnrPress(BookingFlightPnrType.AssistanceCode))}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    marginTop: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray50,
  },
  // Its length is that of the box: it must not share in the free height.
  divider: { flexGrow: 0, marginHorizontal: LayoutDimensions.spacing4x },
});
