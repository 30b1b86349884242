import type { StackScreenProps } from '@react-navigation/stack';
import type { RootParamList } from '../../../navigation/rootParamList';
import { TemplateCardScreen } from '../../../ui/components/layout/TemplateCardScreen';

type Props = StackScreenProps<RootParamList, 'BookingCancellationPolicyScreen'>;

export default function BookingCancellationPolicyScreen({ route }: Props) {
  return <TemplateCardScreen>{route.params.cancellationPolicy}</TemplateCardScreen>;
}
