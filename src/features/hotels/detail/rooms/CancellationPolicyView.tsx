/*
 * Shows under which terms a room can be cancelled and, where there is a choice, lets the traveller
 * pick. CancellationPolicyView puts a pressable title on top and goes by the number of policies:
 * several become a radio group, one becomes a plain line with an icon, and none leaves the title
 * alone. The selection is held by the caller: a press hands the policy up, and the new choice
 * comes back as a prop.
 */
import { View } from 'react-native';
import { unixDateFormatter } from '../../../../core/services/dates/dateServices';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { RoomCancellationPolicy } from '../../hotelDetailRecords';
import { CancellationType } from '../roomVocabulary';
import { isSameCancellationPolicy } from '../rules/mealPlanRules';
import { choiceStyles } from './choiceStyles';
import { RadioButtonWithRightText } from './RadioButtonWithRightText';

type ListProps = {
  /** All of the room, each with what it adds to the chosen board. */
  cancellationPolicies: readonly RoomCancellationPolicy[];
  /**
   * Compared with the entries through isSameCancellationPolicy, so the highlighted row doesn't
   * depend on a position in the list.
   */
  selectedCancellationPolicy: RoomCancellationPolicy;
  onCancellationPolicyChange: (policy: RoomCancellationPolicy) => void;
};

type CancellationPolicyViewProps = ListProps & { onInfoPress: () => void };

/**
 * onInfoPress is split off because only the title uses it; the rest is passed on unchanged to the
 * radio group. The title's touchable aligns itself to the start, so it is no wider than its words
 * and icon, and a press on the empty space further along the line does nothing beyond the hitSlop.
 */
export function CancellationPolicyView({ onInfoPress, ...list }: CancellationPolicyViewProps) {
  const { cancellationPolicies } = list;
  return (
    <View style={choiceStyles.block}>
      <Touchable
        hitSlop={LayoutDimensions.spacing3x}
        style={[choiceStyles.line, { alignSelf: 'flex-start' }]}
        testID="CancellationPolicyInfo"
        onPress={onInfoPress}
      >
        <Text style={choiceStyles.title}>
          {getLocalizedValueFor('mobile_app.hdp.detail.general_information.category.cancellation')}
        </Text>
        <Icon name="information" size={16} color={Color.gray400} />
      </Touchable>
      {cancellationPolicies.length > 1 ? (
        <CancellationPoliciesList {...list} />
      ) : (
        cancellationPolicies.map(({ type, upTo }) =>
          type === CancellationType.Refundable ? (
            <FreeCancellation key={type} upTo={upTo} />
          ) : (
            <NonRefundable key={type} />
          ),
        )
      )}
    </View>
  );
}

export function CancellationPoliciesList({
  cancellationPolicies,
  selectedCancellationPolicy,
  onCancellationPolicyChange,
}: ListProps) {
  return (
    <View role="radiogroup" style={choiceStyles.box} testID="MixedCancellationPolicies">
      {cancellationPolicies.map((policy, index) => {
        // A policy without priceDiffRaw counts as adding nothing and stays selectable. The raw
        // number only decides about that; the text shown comes from priceDiff.
        const { type, upTo, priceDiffRaw = 0, priceDiff } = policy;
        const isRefundable = type === CancellationType.Refundable;
        // A negative difference marks a policy that can't be had with the current choice. It keeps
        // its row, so the list doesn't jump when the board changes, but loses its price and can't
        // be pressed. Zero is a normal offer.
        const isMissing = priceDiffRaw < 0;
        // The type alone would not do as a key: two refundable policies with different deadlines
        // are two rows, so upTo is part of it.
        return (
          <View key={`${type}${upTo}`} style={index > 0 && choiceStyles.next}>
            <RadioButtonWithRightText
              text={getLocalizedValueFor(titles[type])}
              underText={isRefundable ? describeDeadline(upTo) : undefined}
              rightText={isMissing ? '' : `+ ${priceDiff}`}
              selected={isSameCancellationPolicy(policy, selectedCancellationPolicy)}
              disabled={isMissing}
              testID={`${type}-${index}`}
              onPress={() => onCancellationPolicyChange(policy)}
            />
          </View>
        );
      })}
    </View>
  );
}

export function FreeCancellation({ upTo }: { upTo?: number }) {
  // Worked out once, as it decides both whether the second line exists and what it says.
  const deadline = describeDeadline(upTo);
  return (
    <View style={choiceStyles.line} testID="RefundablePolicy">
      <Icon name="check" size={16} color={Color.success600} />
      <View>
        <Text style={choiceStyles.text}>{getLocalizedValueFor(titles[CancellationType.Refundable])}</Text>
        {deadline && <Text style={choiceStyles.note}>{deadline}</Text>}
      </View>
    </View>
  );
}

export function NonRefundable() {
  return (
    <View style={choiceStyles.line} testID="NonRefundablePolicy">
      <Icon name="notIncluded" size={16} color={Color.gray400} />
      <Text style={choiceStyles.text}>{getLocalizedValueFor(titles[CancellationType.NonRefundable])}</Text>
    </View>
  );
}

/**
 * Used by the radio rows and the single lines alike, so a policy reads the same whether or not
 * there is a choice. A new cancellation type needs an entry here before the list can name it.
 */
const titles = {
  [CancellationType.Refundable]: 'mobile_app.search.cards.free_cancellation',
  [CancellationType.NonRefundable]: 'mobile_app.hdp.detail.non_refundable',
} as const;

/** Nothing for a rate that can always be cancelled: a missing date would read as today. */
const describeDeadline = (upTo?: number) =>
  upTo === undefined
    ? undefined
    : getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.detail.up_to', [
        unixDateFormatter.formatToDayMonthYear(upTo),
      ]);
