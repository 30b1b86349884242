import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { widgetManager } from '../../../platform/widgetManager';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../ui/components/illustrations/illustrations';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { AccountScrollView } from '../components/AccountScrollView';

type WidgetPromotion = {
  id: string;
  picture: IllustrationName;
  titleKey: TranslationKey;
  descriptionKey: TranslationKey;
};

const promotions: readonly WidgetPromotion[] = [
  {
    id: widgetManager.InspireWidgetId,
    picture: 'inspireWidget',
    titleKey: 'mobile_app.inspire_widget.config_title',
    descriptionKey: 'mobile_app.inspire_widget.config_subtitle',
  },
  {
    id: widgetManager.BookingsWidgetId,
    picture: 'bookingsWidget',
    titleKey: 'mobile_app.booking_widget.config_title',
    descriptionKey: 'mobile_app.booking_widget.config_subtitle',
  },
];

/** The app's widgets, each with a button that asks the system to put it on the home screen. */
export default function TravelWidgetsScreen() {
  return (
    <AccountScrollView isGrey testID="TravelWidgetList">
      <View style={styles.cards}>
        {promotions.map((promotion) => (
          <WidgetPromotionCard key={promotion.id} {...promotion} />
        ))}
      </View>
    </AccountScrollView>
  );
}

function WidgetPromotionCard({ id, picture, titleKey, descriptionKey }: WidgetPromotion) {
  return (
    <View style={styles.card} testID={`${id}WidgetPromotionCard`}>
      <View style={styles.preview}>
        <Illustration name={picture} />
      </View>
      <View>
        <Text role="heading" style={styles.title}>
          {getLocalizedValueFor(titleKey)}
        </Text>
        <Text style={styles.description}>{getLocalizedValueFor(descriptionKey)}</Text>
      </View>
      <CallToActionWithShadow
        title={getLocalizedValueFor('mobile_app.inspire_widget.cta.install')}
        onPress={() => void widgetManager.placeWidget(id).catch(() => undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: LayoutDimensions.spacing4x },
  card: {
    gap: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  preview: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: 311 / 181,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
  description: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body1,
    FontAlignment.left,
    Color.gray400,
  ),
});
