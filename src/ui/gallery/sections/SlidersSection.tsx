import { useState } from 'react';
import { CommonCheckmarkItemsSection } from '../../components/lists/CommonCheckMarkItemSectionList';
import { CommonCheckMarkItemSectionListWithHeader } from '../../components/lists/CommonCheckMarkItemSectionListWithHeader';
import { CommonSwitchItemWithIconList } from '../../components/lists/CommonSwitchItemWithIconList';
import { CommonCheckmarkItem, CommonCheckmarkType } from '../../components/lists/commonCheckmarkItem';
import { CommonSwitchItemWithIcon } from '../../components/lists/commonSwitchItem';
import { RangeSlider } from '../../components/sliders/RangeSlider';
import { Slider } from '../../components/sliders/Slider';
import { Text } from '../../components/Text';
import { GalleryPanel } from '../GalleryPanel';
import { GallerySection } from '../GallerySection';

const doNothing = () => undefined;
const toEuros = (value: number) => `€${value}`;
const airports = ['CIA · Ciampino', 'FCO · Fiumicino'];

/** What filters are made of. */
export function SlidersSection() {
  const [price, setPrice] = useState(523);
  const [range, setRange] = useState({ lower: 200, upper: 400 });
  const [isOn, setIsOn] = useState(true);
  const scale = { min: 124, max: 523, step: 10, describeValue: toEuros, onComplete: doNothing };
  return (
    <GallerySection title="Sliders">
      <Text>{toEuros(price)}</Text>
      <Slider aria-label="Price" {...scale} value={price} onChange={setPrice} />
      <Text>{[range.lower, range.upper].map(toEuros).join(' - ')}</Text>
      <RangeSlider {...scale} {...range} labels={{ lower: 'From', upper: 'To' }} onChange={setRange} />
      <GalleryPanel>
        <CommonSwitchItemWithIconList
          commonSwitchItems={[
            new CommonSwitchItemWithIcon('Direct flights only', isOn, 'flight'),
            new CommonSwitchItemWithIcon(
              'A long title leaves the switch its room, however long it is',
              !isOn,
            ),
          ]}
          onPress={(index, value) => setIsOn(index === 0 ? value : !value)}
        />
        <CommonCheckMarkItemSectionListWithHeader
          title="Departing"
          subtitle="Rome - London"
          type={CommonCheckmarkType.boxedCheckmark}
          commonCheckmarkSections={['Departure airport', 'Arrival airport'].map(
            (title) =>
              new CommonCheckmarkItemsSection(
                title,
                undefined,
                airports.map((name, index) => new CommonCheckmarkItem(name, index === 0, name)),
              ),
          )}
          onPress={doNothing}
        />
      </GalleryPanel>
    </GallerySection>
  );
}
