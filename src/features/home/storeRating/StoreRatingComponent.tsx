import { useIsFocused } from '@react-navigation/native';
import { appStore } from '../appStore';
import { StoreRatingModal } from './StoreRatingModal';

/** Asks for a rating once the rules say so and the home can be seen. */
export function StoreRatingComponent() {
  const visible = appStore((state) => state.modalVisible);
  const touchPoint = appStore((state) => state.modalTouchPoint);
  const isFocused = useIsFocused();
  return (
    <StoreRatingModal
      visible={visible}
      touchPoint={touchPoint}
      isFocused={isFocused}
      onFinish={appStore.getState().hideModal}
    />
  );
}
