import type { StackScreenProps } from '@react-navigation/stack';
import type { RootParamList } from '../../../navigation/rootParamList';
import { FaqSectionContainer } from './FaqSectionContainer';
import { HelpPage } from './HelpPage';

export default function FaqScreen({ route }: StackScreenProps<RootParamList, 'FAQ'>) {
  return (
    <HelpPage>
      <FaqSectionContainer hideTitle={route.params.hideTitle} />
    </HelpPage>
  );
}
