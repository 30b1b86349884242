import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ENCountriesWithPhonePrefix } from '../../../data/countries/en';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../components/buttons/CallToActionWithShadow';
import { HeaderRightButton } from '../../components/header/HeaderRightButton';
import { CommonCheckmarkItemWithIconList } from '../../components/lists/CommonCheckmarkItemWithIconList';
import { CommonCheckmarkItemWithIcon } from '../../components/lists/commonCheckmarkItem';
import { AnimationTitleAndDescriptionModal } from '../../components/sheets/AnimationTitleAndDescriptionModal';
import { CustomHeightModal } from '../../components/sheets/CustomHeightModal';
import { DatePickerModal } from '../../components/sheets/DatePickerModal';
import { DynamicModal, DynamicModalType } from '../../components/sheets/DynamicModal';
import { HalfScreenModal } from '../../components/sheets/HalfScreenModal';
import { ImageTitleAndDescriptionModal } from '../../components/sheets/ImageTitleAndDescriptionModal';
import { TitleAndDescriptionModal } from '../../components/sheets/TitleAndDescriptionModal';
import { Text } from '../../components/Text';
import { TextInput } from '../../components/TextInput';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { GallerySection } from '../GallerySection';

const countries = ENCountriesWithPhonePrefix.map(
  ({ name, flagUrl, code }) => new CommonCheckmarkItemWithIcon(name, code === 'DE', flagUrl, code),
);
const rows = Array.from({ length: 40 }, (_, index) => `Row ${index + 1}`);
const body = {
  title: 'Want flexible dates?',
  description: 'When you add multiple rooms, you can only search for specific dates.',
};

type Draw = (isVisible: boolean, close: () => void) => ReactNode;

const sheets: Record<string, Draw> = {
  'Title and description': (isVisible, close) => (
    <TitleAndDescriptionModal
      isVisible={isVisible}
      body={body}
      callToActions={{
        primary: { label: 'Delete', onPress: close },
        secondary: { label: 'Keep', onPress: close },
      }}
      onDismiss={close}
    />
  ),
  Image: (isVisible, close) => (
    <ImageTitleAndDescriptionModal
      isVisible={isVisible}
      source="flexibleDates"
      body={{ ...body, shouldUseBiggerTitle: true }}
      callToActions={{ primary: { label: 'Got it', onPress: close } }}
      onDismiss={close}
    />
  ),
  Animation: (isVisible, close) => (
    <AnimationTitleAndDescriptionModal
      isVisible={isVisible}
      animationSource="voucher"
      animationBackground="celebration"
      body={body}
      callToActions={{ primary: { label: 'Copy voucher code', onPress: close } }}
      onDismiss={close}
    />
  ),
  'Long content': (isVisible, close) => (
    <DynamicModal isVisible={isVisible} onClose={close}>
      <Rows />
    </DynamicModal>
  ),
  'Half, with a field': (isVisible, close) => (
    <DynamicModal isVisible={isVisible} type={DynamicModalType.Half} onClose={close}>
      <TextInput placeholder="Name of the list" style={{ padding: 16 }} />
    </DynamicModal>
  ),
  'Half screen': (isVisible, close) => (
    <HalfScreenModal isVisible={isVisible} headerTitle="Country" close={close}>
      <CommonCheckmarkItemWithIconList
        commonCheckmarkItemsWithIcon={countries}
        placeholderIcon="flagUnknown"
        onPress={close}
      />
    </HalfScreenModal>
  ),
  Date: (isVisible, close) => (
    <DatePickerModal
      isVisible={isVisible}
      title="Date of birth"
      value={Date.parse('1990-05-17') / 1000}
      onConfirm={close}
      onCancel={close}
    />
  ),
  'Custom height': (isVisible, close) => (
    <CustomHeightModal
      isVisible={isVisible}
      height={700}
      headerTitle="Filters"
      headerRightItem={<HeaderRightButton text="Clear" useHorizontalMargin={false} onPress={close} />}
      bottomAnchoredElement={
        <View style={{ padding: 16, backgroundColor: Color.gray0 }}>
          <CallToActionWithShadow title="Show 124 flights" onPress={close} />
        </View>
      }
      close={close}
    >
      <Rows />
    </CustomHeightModal>
  ),
};

function Rows() {
  return rows.map((row) => (
    <Text key={row} style={rowStyle}>
      {row}
    </Text>
  ));
}

const rowStyle = {
  ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
  padding: LayoutDimensions.spacing3x,
};

export function SheetsSection() {
  const [opened, setOpened] = useState('');
  return (
    <GallerySection title="Sheets">
      {Object.entries(sheets).map(([name, draw]) => (
        <View key={name}>
          <CallToActionWithShadow
            title={name}
            type={CallToActionWithShadowType.light}
            onPress={() => setOpened(name)}
          />
          {draw(opened === name, () => setOpened(''))}
        </View>
      ))}
    </GallerySection>
  );
}
