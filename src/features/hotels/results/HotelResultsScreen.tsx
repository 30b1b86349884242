import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { hotelStore } from '../../../core/stores/hotelStore';
import type { RootParamList } from '../../../navigation/rootParamList';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { HotelResultsBodyContainer } from './HotelResultsBodyContainer';
import { HotelResultsPillsContainer } from './HotelResultsPillsContainer';
import { HotelSearchEditableHeaderContainer } from './HotelSearchEditableHeaderContainer';

type Props = StackScreenProps<RootParamList, 'HotelResults'>;

export default function HotelResultsScreen({ navigation }: Props) {
  const destination = hotelStore((state) => state.searchPreferences?.destinationCity?.name);
  useStatusBar(BasicStatusBarStyle.dark);
  useEffect(() => navigation.setOptions({ title: destination }), [navigation, destination]);
  return (
    <HotelSearchEditableHeaderContainer>
      {/* Before the list: by keyboard they would come after its last card. */}
      <HotelResultsPillsContainer />
      <HotelResultsBodyContainer />
    </HotelSearchEditableHeaderContainer>
  );
}
