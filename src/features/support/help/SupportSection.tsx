import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '../../../ui/components/images/Picture';
import {
  GenericListAccessorySelectionType,
  GenericTypeWithAccessoryItemList,
} from '../../../ui/components/lists/GenericTypeWithAccessoryItemList';
import { LoadableSectionTitle } from '../../../ui/components/lists/LoadableSectionTitle';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { SupportItem } from './supportItem';

const CARD_RADIUS = 8;
const ICON_SIZE = 24;

type SupportSectionProps = {
  sectionTitle?: string;
  supportListItems: readonly SupportItem[];
  listStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
};

/** A card of ways to help. */
export function SupportSection({
  sectionTitle,
  supportListItems,
  listStyle,
  loading = false,
}: SupportSectionProps) {
  return (
    <View>
      {sectionTitle ? (
        <LoadableSectionTitle isRefreshing={loading} style={styles.title} textStyle={styles.titleText}>
          {sectionTitle}
        </LoadableSectionTitle>
      ) : null}
      <ShadowView type={ShadowType.shadow6} borderRadius={CARD_RADIUS} viewStyle={[styles.card, listStyle]}>
        <GenericTypeWithAccessoryItemList
          type={GenericListAccessorySelectionType.Arrow}
          itemsToDisplay={supportListItems.map((item) => ({ item }))}
          showBottomDivider
          onPressFeedback
          dividerStyle={styles.divider}
          rowItemToDisplay={(item) => <SupportSectionItem supportItem={item} />}
          onItemPress={(item) => item.action()}
        />
      </ShadowView>
    </View>
  );
}

export function SupportSectionItem({ supportItem }: { supportItem: SupportItem }) {
  const { title, subTitle, image, applyTintColor } = supportItem;
  return (
    <View style={styles.item}>
      {image !== undefined && (
        <Picture source={image} size={ICON_SIZE} color={applyTintColor ? Color.gray800 : undefined} />
      )}
      <View style={styles.texts}>
        <Text style={styles.itemTitle}>{title}</Text>
        {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
      </View>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  title: { marginBottom: LayoutDimensions.spacing3x },
  titleText: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, left, Color.gray800),
  card: { borderRadius: CARD_RADIUS, backgroundColor: Color.gray0 },
  divider: { marginLeft: LayoutDimensions.spacing10x },
  item: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing4x },
  texts: { flex: 1 },
  itemTitle: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
  subTitle: generateFontStyleWith(FontFamily.openSansRegular, FontType.title4, left, Color.gray400),
});
