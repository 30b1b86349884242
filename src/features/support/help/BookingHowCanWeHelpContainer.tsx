import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { searchNavigationHelper } from '../../../navigation/helpers/searchNavigationHelper';
import { ImageTitleAndDescriptionModal } from '../../../ui/components/sheets/ImageTitleAndDescriptionModal';
import { GenericOfflineErrorScreen } from '../../../ui/components/states/GenericOfflineErrorScreen';
import { useOfflineResourceErrorSignal } from '../../../ui/components/states/useOfflineResourceErrorSignal';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { supportAnalyticsHelper } from '../supportAnalyticsHelper';
import { HelpPage } from './HelpPage';
import { SupportSection } from './SupportSection';
import { useHowCanWeHelpProducts } from './useHowCanWeHelpProducts';
import { useLoggedBackArrow } from './useLoggedBackArrow';

/** Asks a traveller with trips what kind of help is wanted. */
export default function BookingHowCanWeHelpContainer() {
  const tripList = bookingsStore((state) => state.tripList);
  const isOffline = useOfflineResourceErrorSignal(tripList);
  useLoggedBackArrow(supportAnalyticsHelper.logHowCanWeHelpBackCta);
  useEffect(() => supportAnalyticsHelper.logHowCanWeHelpShown(), []);
  return isOffline ? <GenericOfflineErrorScreen /> : <BookingHowCanWeHelpScreen />;
}

function BookingHowCanWeHelpScreen() {
  const [isHelpToBookVisible, setIsHelpToBookVisible] = useState(false);
  const items = useHowCanWeHelpProducts(() => setIsHelpToBookVisible(true));
  const search = () => {
    setIsHelpToBookVisible(false);
    searchNavigationHelper().navigateToSearchScreen();
  };
  return (
    <HelpPage>
      <View style={styles.cards}>
        {items.map((item) => (
          <SupportSection key={item.title} supportListItems={[item]} />
        ))}
      </View>
      <ImageTitleAndDescriptionModal
        isVisible={isHelpToBookVisible}
        source="search_product_usp_to"
        body={{
          title: getLocalizedValueFor('mobile_app.support.help_modal.title'),
          description: getLocalizedValueFor('mobile_app.support.help_modal.text'),
        }}
        callToActions={{
          primary: { label: getLocalizedValueFor('mobile_app.support.help_modal.cta'), onPress: search },
        }}
        testID="HelpToBook"
        onDismiss={() => setIsHelpToBookVisible(false)}
      />
    </HelpPage>
  );
}

const styles = StyleSheet.create({ cards: { gap: LayoutDimensions.spacing2x } });
