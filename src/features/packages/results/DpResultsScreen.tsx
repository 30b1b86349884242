import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { dpStore } from '../../../core/stores/dpStore';
import type { RootParamList } from '../../../navigation/rootParamList';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { DpResultsBodyContainer } from './DpResultsBodyContainer';
import { DpResultsPillsContainer } from './DpResultsPillsContainer';
import { DpSearchEditableHeaderContainer } from './DpSearchEditableHeaderContainer';

type Props = StackScreenProps<RootParamList, 'DpResults'>;

export default function DpResultsScreen({ navigation }: Props) {
  const destination = dpStore((state) => state.searchPreferences.destinationCity?.name);
  useStatusBar(BasicStatusBarStyle.dark);
  useEffect(() => navigation.setOptions({ title: destination }), [navigation, destination]);
  return (
    <DpSearchEditableHeaderContainer>
      {/* Before the list: by keyboard they would come after its last card. */}
      <DpResultsPillsContainer />
      <DpResultsBodyContainer />
    </DpSearchEditableHeaderContainer>
  );
}
