import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../localization/localize';
import { DynamicModal, type DynamicModalType } from '../../ui/components/sheets/DynamicModal';
import { Text } from '../../ui/components/Text';
import { Touchable } from '../../ui/components/Touchable';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';

const PARAGRAPHS_OF_TABS = [1, 2, 10];

type DevDynamicModalDemoProps = {
  type: DynamicModalType;
  isVisible: boolean;
  header: ReactNode;
  onDismiss: () => void;
};

/** Short, medium and long content in a sheet. */
export function DevDynamicModalDemo({ type, isVisible, header, onDismiss }: DevDynamicModalDemoProps) {
  const [selectedTab, setSelectedTab] = useState(0);
  return (
    <DynamicModal type={type} isVisible={isVisible} onClose={onDismiss}>
      {header}
      <View role="tablist" style={styles.tabs}>
        {PARAGRAPHS_OF_TABS.map((times, tab) => {
          const isSelected = tab === selectedTab;
          return (
            <Touchable
              key={times}
              role="tab"
              aria-selected={isSelected}
              style={[styles.tab, isSelected && styles.selectedTab]}
              onPress={() => setSelectedTab(tab)}
            >
              <Text style={[styles.text, isSelected && styles.selectedText]}>{`Tab ${tab + 1}`}</Text>
            </Touchable>
          );
        })}
      </View>
      <View style={styles.page}>
        <DevDynamicModalDemoItem times={PARAGRAPHS_OF_TABS[selectedTab]} />
      </View>
    </DynamicModal>
  );
}

function DevDynamicModalDemoItem({ times = 1 }: { times?: number }) {
  const paragraph = getLocalizedValueFor('loremIpsum');
  return <Text style={styles.text}>{Array.from({ length: times }, () => paragraph).join('\n\n')}</Text>;
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 50,
  },
  selectedTab: {
    backgroundColor: Color.primary400,
  },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
  selectedText: {
    color: Color.gray0,
  },
  page: {
    paddingTop: LayoutDimensions.spacing4x,
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
});
