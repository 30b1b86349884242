import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { loadLoggingData } from '../loggingDataActions';
import { LoggingDataFiltersDatesContainer } from './LoggingDataFiltersDates';
import { LoggingDataFiltersDataTypes, LoggingDataFiltersLevelTypes } from './LoggingDataFiltersTypes';

/** Every choice holds at once; the log shows it with its next load. */
export default function LoggingDataFiltersScreen() {
  const padding = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ padding }}>
        <LoggingDataFiltersDataTypes />
        <LoggingDataFiltersLevelTypes />
        <LoggingDataFiltersDatesContainer />
      </ScrollView>
      <LoggingDataFiltersActions onPress={showResults} />
    </View>
  );
}

function showResults(): void {
  void loadLoggingData();
  diContainer.get(ServiceKeys.NavigationService).goBack();
}

function LoggingDataFiltersActions({ onPress }: { onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ShadowView
      type={ShadowType.shadow6}
      viewStyle={[styles.bar, { paddingBottom: bottom || LayoutDimensions.spacing4x }]}
    >
      <CallToActionWithShadow
        title={getLocalizedValueFor('dev_test_screen.logging_data.filters.show_results')}
        testID="ShowFiltersResultCTA"
        onPress={onPress}
      />
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: Color.gray50,
  },
  bar: {
    paddingTop: LayoutDimensions.spacing4x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
});
