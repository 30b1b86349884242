import type { CallCenterProductType } from '../../navigation/callCenterProductType';

export type BookingAssistanceModalProps = {
  visible: boolean;
  height?: number;
  onClose: () => void;
  productType: CallCenterProductType;
};

/** The sheet of the sales phone line. There is none yet: the flag that offers it is off. */
export function BookingAssistanceModal(_properties: BookingAssistanceModalProps) {
  return null;
}
