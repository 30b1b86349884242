import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLocalizedValueFor } from '../../localization/localize';
import { HeaderRightIconButton } from '../../ui/components/header/HeaderRightIconButton';
import { TemplateCardScreen } from '../../ui/components/layout/TemplateCardScreen';
import { useCopyToastOverlay } from '../../ui/components/toast/useCopyToastOverlay';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import type { DevtoolsRoutes } from '../routes';

/** One text view can't hold a reply of any size. Copying takes the whole text. */
const SHOWN_LENGTH = 100_000;

/** An entry of the log with all its details. */
export default function LoggingDataTextCodeBlockExpandedScreen() {
  const { text } = useRoute<RouteProp<DevtoolsRoutes, 'LoggingDataExpanded'>>().params;
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const [copy, toast] = useCopyToastOverlay(bottom + LayoutDimensions.spacing16x);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderRightIconButton
          source="copy"
          label={getLocalizedValueFor('beta_features_screen.copy_webview_url.cta')}
          iconStyle={styles.icon}
          onPress={() => copy(text)}
        />
      ),
    });
  }, [copy, navigation, text]);

  return (
    <View style={styles.screen}>
      <TemplateCardScreen>{text.slice(0, SHOWN_LENGTH)}</TemplateCardScreen>
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  icon: { width: LayoutDimensions.spacing5x, height: LayoutDimensions.spacing5x },
});
