import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { RootParamList } from '../../../../navigation/rootParamList';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from '../../../../ui/components/buttons/CallToActionWithShadowAndIcon';
import type { TravellersRoom } from '../../model/searchRecords';
import { DatesSelectionType, type SearchProductType } from '../../model/searchVocabulary';
import { travellerHelper } from '../../model/travellerHelper';
import { useCloseSelector } from '../../useCloseSelector';
import { FlexibleDatesWarningModal } from '../warnings/FlexibleDatesWarningModal';
import { ChildAgeErrorAlertBox } from './ChildAgeErrorAlertBox';
import { ChildTravellerError } from './childTravellerError';
import { RoomCard } from './RoomCard';
import { TravellersForm } from './TravellersForm';

type Route = 'TravellersRoomsSelector';

const newRoom: TravellersRoom = { adultsNumber: 1, children: [] };

/** Chooses the rooms of a search and who stays in each. */
export default function TravellersRoomsPickerScreen() {
  const close = useCloseSelector();
  const { params } = useRoute<RouteProp<RootParamList, Route>>();
  const { productType, vtSubSource, travellers = [newRoom], datesSelectionType, onUpdateSearchMask } = params;
  const [rooms, setRooms] = useState(travellers);
  const [error, setError] = useState<ChildTravellerError | null>(null);
  const [isWarningVisible, setIsWarningVisible] = useState(false);
  const isMotionReduced = useReducedMotion();
  const list = useRef<ScrollView>(null);
  const cardTops = useRef<number[]>([]);

  const remaining = travellerHelper.getTotalNumberOfRemainingTravellersPerSearch(productType, rooms);

  const changeRoom = (index: number, room: TravellersRoom) => {
    setRooms(rooms.map((other, i) => (i === index ? room : other)));
    if (room.children.length > (rooms[index]?.children.length ?? 0)) {
      afterDrawing(() => list.current?.scrollTo({ y: cardTops.current[index], animated: !isMotionReduced }));
    }
  };
  const addRoom = () => {
    if (datesSelectionType === DatesSelectionType.FlexibleDates) {
      setIsWarningVisible(true);
      return;
    }
    setRooms([...rooms, newRoom]);
    afterDrawing(() => list.current?.scrollToEnd({ animated: !isMotionReduced }));
  };
  const save = () => {
    const nextError = getError(productType, rooms);
    setError(nextError);
    if (nextError === null) {
      onUpdateSearchMask(rooms, vtSubSource);
      close();
    }
  };

  return (
    <>
      <TravellersForm
        alert={<ChildAgeErrorAlertBox errorType={error} />}
        button={{
          title: getLocalizedValueFor('mobile_app.search.apply'),
          testID: 'ApplyRoomPickerScreenCTA',
          onPress: save,
        }}
        listRef={list}
      >
        {rooms.map((room, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: rooms are told apart by their place only
            key={index}
            onLayout={({ nativeEvent }) => {
              cardTops.current[index] = nativeEvent.layout.y;
            }}
          >
            <RoomCard
              room={room}
              number={index + 1}
              remainingTravellers={remaining}
              hasError={error !== null}
              onChange={(changedRoom) => changeRoom(index, changedRoom)}
              onRemove={index > 0 ? () => setRooms(rooms.filter((_, i) => i !== index)) : undefined}
            />
          </View>
        ))}
        {travellerHelper.canMoreRoomsBeAdded(rooms.length, remaining) && (
          <CallToActionWithShadowAndIcon
            titleKey="mobile_app.search.add_a_room"
            icon="plus"
            type={CallToActionWithShadowAndIconType.white}
            testID="AddRoomCTA"
            onPress={addRoom}
          />
        )}
      </TravellersForm>
      <FlexibleDatesWarningModal isVisible={isWarningVisible} onDismiss={() => setIsWarningVisible(false)} />
    </>
  );
}

/** What is added to the list can be scrolled to once it is drawn. */
const afterDrawing = (action: () => void) => setTimeout(action, 0);

function getError(productType: SearchProductType, rooms: TravellersRoom[]): ChildTravellerError | null {
  if (travellerHelper.isSomeChildAgeNotSetInAnyRoom(rooms)) {
    return ChildTravellerError.Age;
  }
  return travellerHelper.areThereMoreInfantsPerAdultsThanAllowed(productType, rooms)
    ? ChildTravellerError.NumberOfInfants
    : null;
}
