import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LoadPageCallToAction } from '../../../ui/components/pullToRefresh/LoadPageCallToAction';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FlightResultsFailure } from './FlightResultsFailure';

type FlightResultsFooterProps = {
  isLoading?: boolean;
  /** The next page could not be had: the link asks for it again. */
  hasFailed?: boolean;
  shouldShowMore?: boolean;
  onShowMorePress: () => void;
};

/** Leads to the next page. Below it stays room for the pills that float over the list. */
export function FlightResultsFooter({
  isLoading = false,
  hasFailed = false,
  shouldShowMore = true,
  onShowMorePress,
}: FlightResultsFooterProps) {
  return (
    <View style={styles.footer}>
      {hasFailed && <FlightResultsFailure />}
      <LoadPageCallToAction
        title={getLocalizedValueFor('app.flight.results.show_more.cta')}
        rightIcon="downArrowFill"
        isVisible={shouldShowMore}
        isLoading={isLoading}
        style={styles.link}
        testID="FlightResultsFooter"
        onPress={onShowMorePress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { marginBottom: LayoutDimensions.spacing16x },
  link: { height: 36 },
});
