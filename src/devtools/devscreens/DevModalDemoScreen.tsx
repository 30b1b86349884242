import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { WelcomeVoucher } from '../../features/flights/results/WelcomeVoucher';
import { getLocalizedValueFor } from '../../localization/localize';
import type { TranslationKey } from '../../localization/translationKey';
import { CallToActionWithShadow } from '../../ui/components/buttons/CallToActionWithShadow';
import { ModalHeader } from '../../ui/components/header/ModalHeader';
import { DynamicModalType } from '../../ui/components/sheets/DynamicModal';
import { HalfScreenModal } from '../../ui/components/sheets/HalfScreenModal';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { DevDynamicModalDemo } from './DevDynamicModalDemo';
import { DevModalDemoContent } from './DevModalDemoContent';
import { devScreenStyles } from './devScreenStyles';

const HALF_SCREEN_KEY = 'dev_test_screen.modal_demo.half_screen_scrollable_modal';

const dynamicModalKeys: Record<DynamicModalType, TranslationKey> = {
  [DynamicModalType.Half]: 'dev_test_screen.modal_demo.dynamic_modal.half',
  [DynamicModalType.Dynamic]: 'dev_test_screen.modal_demo.dynamic_modal.dynamic',
  [DynamicModalType.Full]: 'dev_test_screen.modal_demo.dynamic_modal.full',
};
const dynamicModalTypes = [DynamicModalType.Half, DynamicModalType.Dynamic, DynamicModalType.Full];

const voucher = { amount: 10, code: 'HOLIDAY', expirationDate: '20221231', threshold: 100, currency: 'EUR' };

export default function DevModalDemoScreen() {
  const [halfScreenModalVisible, setHalfScreenModalVisible] = useState(false);
  const [voucherModalVisible, setVoucherModalVisible] = useState(false);
  const [dynamicModalType, setDynamicModalType] = useState<DynamicModalType>();
  const closeDynamicModal = () => setDynamicModalType(undefined);

  return (
    <ScrollView style={devScreenStyles.screen} contentContainerStyle={devScreenStyles.content}>
      <DemoButton titleKey={HALF_SCREEN_KEY} onPress={() => setHalfScreenModalVisible(true)} />
      <DemoButton
        titleKey="dev_test_screen.modal_demo.voucher_modal"
        onPress={() => setVoucherModalVisible(true)}
      />
      {dynamicModalTypes.map((type) => (
        <DemoButton key={type} titleKey={dynamicModalKeys[type]} onPress={() => setDynamicModalType(type)} />
      ))}
      <HalfScreenModal
        isVisible={halfScreenModalVisible}
        headerTitle={getLocalizedValueFor(HALF_SCREEN_KEY)}
        close={() => setHalfScreenModalVisible(false)}
      >
        <DevModalDemoContent />
      </HalfScreenModal>
      <WelcomeVoucher
        voucher={voucher}
        isVisible={voucherModalVisible}
        onClose={() => setVoucherModalVisible(false)}
      />
      {dynamicModalType !== undefined && (
        <DevDynamicModalDemo
          isVisible
          type={dynamicModalType}
          header={
            <ModalHeader
              title={getLocalizedValueFor(dynamicModalKeys[dynamicModalType])}
              onCloseTap={closeDynamicModal}
            />
          }
          onDismiss={closeDynamicModal}
        />
      )}
    </ScrollView>
  );
}

function DemoButton({ titleKey, onPress }: { titleKey: TranslationKey; onPress: () => void }) {
  return (
    <CallToActionWithShadow
      title={getLocalizedValueFor(titleKey)}
      containerStyle={styles.button}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ button: { marginVertical: LayoutDimensions.spacing4x } });
