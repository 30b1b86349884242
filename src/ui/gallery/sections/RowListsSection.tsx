import { useState } from 'react';
import { ActionPillsList, ActionPillsListType } from '../../components/actions/ActionPillsList';
import { StarClassification } from '../../components/classification/StarClassification';
import { CommonArrowItemSection } from '../../components/lists/CommonArrowItemSection';
import { CommonArrowItem } from '../../components/lists/commonArrowItem';
import { GenericListFilterSection } from '../../components/lists/GenericListFilterSection';
import {
  GenericListAccessorySelectionType,
  GenericTypeWithAccessoryItemList,
} from '../../components/lists/GenericTypeWithAccessoryItemList';
import { LoadableSectionTitle } from '../../components/lists/LoadableSectionTitle';
import { listCardStyles } from '../../components/lists/listCardStyles';
import { Text } from '../../components/Text';
import { GalleryPanel } from '../GalleryPanel';
import { GalleryScreenFrame } from '../GalleryScreenFrame';
import { GallerySection } from '../GallerySection';

const doNothing = () => undefined;
const tripsTitle = 'Your trips';
const renderTitle = (title: string) => <Text style={listCardStyles.title}>{title}</Text>;
const pill = (id: string, icon: 'sort' | 'filters' | 'map', showDot = false, touchableDisabled = false) => ({
  id,
  testID: id,
  label: id,
  icon,
  showDot,
  touchableDisabled,
  onPress: doNothing,
});

export function RowListsSection() {
  const [stars, setStars] = useState([4]);
  const [deals, setDeals] = useState(['Free cancellation']);
  return (
    <GallerySection title="RowLists">
      <GalleryPanel>
        <LoadableSectionTitle isRefreshing>{tripsTitle}</LoadableSectionTitle>
        <GenericListFilterSection
          title="Stars"
          type={GenericListAccessorySelectionType.BoxedCheckmark}
          itemsToDisplay={[5, 4, 3].map((item) => ({ item, counter: item * 7, disabled: item === 3 }))}
          selectedItems={stars}
          rowItemToDisplay={(item) => <StarClassification stars={item} />}
          onChange={setStars}
          onClear={() => setStars([])}
        />
        <GenericListFilterSection
          title="Deals"
          type={GenericListAccessorySelectionType.Switch}
          itemsToDisplay={[
            { item: 'Free cancellation', counter: 0 },
            { item: 'Members only', disabled: true },
          ]}
          selectedItems={deals}
          rowItemToDisplay={renderTitle}
          showBottomDivider
          onChange={setDeals}
        />
        <GenericTypeWithAccessoryItemList
          type={GenericListAccessorySelectionType.Arrow}
          itemsToDisplay={[{ item: 'Terms and conditions' }, { item: 'Privacy' }]}
          rowItemToDisplay={renderTitle}
          showBottomDivider
          onPressFeedback
          onItemPress={doNothing}
        />
        <CommonArrowItemSection
          title="Preferences"
          items={[
            new CommonArrowItem('Personal details', doNothing, true, 'aIconsAccount'),
            new CommonArrowItem('Notifications', doNothing, true, 'notifications', 'Switched off'),
            new CommonArrowItem('About the app', doNothing),
          ]}
        />
      </GalleryPanel>
      {[ActionPillsListType.Dark, ActionPillsListType.Light].map((type) => (
        <GalleryScreenFrame key={type} height={120}>
          <ActionPillsList
            type={type}
            actionPills={[
              pill('Sort', 'sort'),
              pill('Filter', 'filters', true),
              pill('Map', 'map', true, true),
            ]}
          />
        </GalleryScreenFrame>
      ))}
    </GallerySection>
  );
}
