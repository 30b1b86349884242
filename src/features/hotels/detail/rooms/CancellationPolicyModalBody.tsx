/*
 * Shows the cancellation terms of a room's rates as a column of periods. The fees are grouped by
 * date in getCancellationPoliciesByDate, and each date becomes a section whose bullets pair a meal
 * plan with its amount. For refundable terms a section for the free period goes on top, and dashed
 * lines join it to the fee periods; otherwise the sections stand without indent or line. Deadline
 * and fees come from the same grouped days, so the end of the free period and the first fee date
 * can't drift apart.
 */
import { StyleSheet, View } from 'react-native';
import { capitalize } from '../../../../core/capitalize';
import { unixDateFormatter } from '../../../../core/services/dates/dateServices';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { RoomMealPlan } from '../../hotelDetailRecords';
import { CancellationType } from '../roomVocabulary';
import { getCancellationPoliciesByDate } from '../rules/cancellationFees';
import { CancellationPolicyModalBodySection } from './CancellationPolicyModalBodySection';

type CancellationPolicyModalBodyProps = {
  /** The rates of this type. */
  mealPlan: readonly RoomMealPlan[];
  cancellationType: CancellationType;
};

export function CancellationPolicyModalBody({
  mealPlan,
  cancellationType,
}: CancellationPolicyModalBodyProps) {
  const isRefundable = cancellationType === CancellationType.Refundable;
  // Spread into an array because the code below needs an index and a length. Nothing is sorted
  // here: the first entry is taken as the end of the free period, so the grouping has to yield the
  // earliest date first. Each date may come only once, as it is also the React key.
  const days = [...getCancellationPoliciesByDate(mealPlan)];
  const toDate = ([from]: (typeof days)[number]) => unixDateFormatter.formatToDayMonthYear(from);
  return (
    <View style={styles.card} testID={`CancellationPolicy${cancellationType}`}>
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor(
          isRefundable ? 'mobile_app.search.cards.free_cancellation' : 'mobile_app.hdp.detail.non_refundable',
        )}
      </Text>
      {isRefundable && (
        <CancellationPolicyModalBodySection
          title={
            // A rate that can always be cancelled has no last day.
            days[0] &&
            capitalize(
              getLocalizedWithPlaceHoldersValueFor('app.my_bookings.details.hotel.check.to', [
                toDate(days[0]),
              ]),
            )
          }
          subtitle={getLocalizedValueFor('mobile_app.hdp.detail.you_can_cancel')}
          withHorizontalMargin
          withVerticalDivider={days.length > 0}
          hasVerticalMargin={days.length > 0}
        />
      )}
      {days.map((day, index) => {
        // The last period has nothing to lead to, so it gets neither line nor bottom margin. With
        // two fee dates on a refundable rate there are three sections and two lines: free to
        // first, first to second.
        const isLast = index === days.length - 1;
        return (
          <CancellationPolicyModalBodySection
            key={day[0]}
            title={capitalize(
              getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.detail.after', [toDate(day)]),
            )}
            subtitle={getLocalizedValueFor(
              'mobile_app.hdp.detail.cancellation_policy.cancellation_requests.description',
            )}
            bulletPoints={day[1].map((fee) => ({ text: fee.mealPlan, rightText: fee.amount }))}
            withHorizontalMargin={isRefundable}
            withVerticalDivider={isRefundable && !isLast}
            hasVerticalMargin={!isLast}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    marginBottom: LayoutDimensions.spacing4x,
  },
});
