import { StyleSheet, View } from 'react-native';
import { type Toast, ToastNotificationType } from '../../../core/services/events/toast';
import { Icon } from '../../components/icons/Icon';
import { ToastNotification } from '../../components/toast/ToastNotification';
import { GallerySection } from '../GallerySection';

const doNothing = () => undefined;

const toasts: Toast[] = [
  { type: ToastNotificationType.success, message: 'Copied!' },
  { type: ToastNotificationType.error, message: "Can't copy. Please try again." },
  { type: ToastNotificationType.loading, message: 'Adding your trip to the calendar' },
  {
    type: ToastNotificationType.info,
    message: 'Prices for these dates have changed since your last visit, so please check the total again.',
    linkText: 'Check',
    onLinkPress: doNothing,
  },
  {
    type: ToastNotificationType.custom,
    customLeftIcon: <Icon name="favouriteActiveNotification" />,
    message: 'Saved to **Palma de Mallorca**',
    linkText: 'View',
    onLinkPress: doNothing,
  },
];

export function ToastsSection() {
  return (
    <GallerySection title="Toasts">
      {toasts.map((toast) => (
        <View key={toast.message} style={styles.place}>
          <ToastNotification {...toast} visible bottom={0} onPress={doNothing} />
        </View>
      ))}
    </GallerySection>
  );
}

const styles = StyleSheet.create({ place: { height: 136 } });
