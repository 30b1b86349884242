import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { userStore } from '../../../core/stores/userStore';
import { DevScreenNavigationHelper } from '../../../devtools/devScreenNavigationHelper';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import {
  GenericListAccessorySelectionType,
  GenericTypeWithAccessoryItemList,
} from '../../../ui/components/lists/GenericTypeWithAccessoryItemList';
import { Text } from '../../../ui/components/Text';
import { useCopyToastOverlay } from '../../../ui/components/toast/useCopyToastOverlay';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { AccountScrollView } from '../components/AccountScrollView';
import { getUniqueIdentifier } from '../getUniqueIdentifier';

type Item = { title: string; text: string; icon?: IconName; onPress: () => void };

/** The company's staff also see the build. */
function getVersionLabel(): string {
  const version = `v${localDeviceUtility.getAppVersion()}`;
  return userStore.getState().user.data?.isBetaUser()
    ? `${version} (${localDeviceUtility.getAppBuildNumber()})`
    : version;
}

function openDeveloperScreen(): void {
  if (userStore.getState().user.data?.isAppTeam()) {
    DevScreenNavigationHelper.navigateToDevScreen();
  }
}

export default function AboutTheAppScreen() {
  const { bottom } = useSafeAreaInsets();
  const [version] = useState(getVersionLabel);
  const [identifier, setIdentifier] = useState('');
  const [copy, toast] = useCopyToastOverlay(bottom + LayoutDimensions.spacing2x);

  useEffect(() => {
    void getUniqueIdentifier().then((stored = '') => setIdentifier(stored));
  }, []);

  const items: Item[] = [
    {
      title: getLocalizedValueFor('mobile_app.profile.version'),
      text: version,
      onPress: openDeveloperScreen,
    },
    {
      title: getLocalizedValueFor('mobile_app.profile.device_id'),
      text: identifier,
      icon: 'copy',
      onPress: () => copy(identifier),
    },
  ];
  return (
    <View style={styles.screen}>
      <AccountScrollView isGrey>
        <GenericTypeWithAccessoryItemList
          type={GenericListAccessorySelectionType.None}
          itemsToDisplay={items.map((item) => ({ item }))}
          showBottomDivider
          onItemPress={(item) => item.onPress()}
          rowItemToDisplay={({ title, text, icon }) => (
            <View style={styles.row}>
              <View style={styles.texts}>
                <Text style={styles.title}>{title}</Text>
                <Text style={styles.text}>{text}</Text>
              </View>
              {icon && <Icon name={icon} size={20} color={Color.gray800} />}
            </View>
          )}
        />
      </AccountScrollView>
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing4x },
  texts: { flex: 1 },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body1, FontAlignment.left, Color.gray800),
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
});
