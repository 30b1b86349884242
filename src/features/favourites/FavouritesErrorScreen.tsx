import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { getLocalizedValueFor } from '../../localization/localize';
import { ErrorControlledView } from '../../ui/components/states/ErrorControlledView';
import { MotionErrorScreen } from '../../ui/components/states/MotionErrorScreen';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';

type FavouritesErrorScreenProps = {
  /** What went wrong, where it wasn't the connection. */
  title?: string;
  body?: string;
  onPress: () => void;
};

/** Offers to try again what has failed. It blames the connection only when there was none. */
export function FavouritesErrorScreen({ onPress, ...words }: FavouritesErrorScreenProps) {
  const [isOffline] = useState(() => !diContainer.get(ServiceKeys.NetworkStore).getState().hasConnection);
  return isOffline ? (
    <FavouritesOfflineErrorScreen onPress={onPress} />
  ) : (
    <ErrorControlledView {...words} onPress={onPress} />
  );
}

export function FavouritesOfflineErrorScreen({ onPress }: Pick<FavouritesErrorScreenProps, 'onPress'>) {
  const { top } = useSafeAreaInsets();
  return (
    <MotionErrorScreen
      source="offline"
      title={getLocalizedValueFor('app.general.offline.alert.title')}
      body={getLocalizedValueFor('app.general.offline.alert.body')}
      ctaTitleKey="mobile_app.general.error.retry.cta"
      imageStyle={styles.picture}
      ctaStyle={styles.button}
      style={{ marginBottom: top }}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: 132, height: 132 },
  button: { alignSelf: 'stretch', marginTop: LayoutDimensions.spacing10x },
});
