import type { StackScreenProps } from '@react-navigation/stack';
import type { RootParamList } from '../../../navigation/rootParamList';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { usePreloadedDetails } from '../details/usePreloadedDetails';
import { BookingTripContentContainer } from './BookingTripContentContainer';

type Props = StackScreenProps<RootParamList, 'BookingsTimelineScreen'>;

export default function BookingTripScreen({ route }: Props) {
  const { bookingId } = route.params;
  useStatusBar(BasicStatusBarStyle.dark);
  usePreloadedDetails(bookingId);
  // A link to another trip reuses the open screen.
  return <BookingTripContentContainer key={bookingId} bookingId={bookingId} />;
}
