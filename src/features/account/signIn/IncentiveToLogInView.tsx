import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../ui/components/illustrations/illustrations';
import { ScrollViewWithFixedBottom } from '../../../ui/components/layout/ScrollViewWithFixedBottom';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { GlobeAnimation } from './GlobeAnimation';

type IncentiveToLogInViewProps = {
  onSignInPress: () => void;
  onRegisterPress: () => void;
  isSmallDevice: boolean;
};

type Benefit = { picture: IllustrationName; title: TranslationKey; subtitle: TranslationKey };

const benefits: readonly Benefit[] = [
  {
    picture: 'hotelDiscount',
    title: 'mobile_app.general.incentive_to_login.v2.prices.title',
    subtitle: 'mobile_app.general.incentive_to_login.v2.prices.subtitle',
  },
  {
    picture: 'manageTrips',
    title: 'mobile_app.general.incentive_to_login.v2.manage.title',
    subtitle: 'mobile_app.general.incentive_to_login.v2.manage.subtitle',
  },
  {
    picture: 'prioritySupport',
    title: 'mobile_app.general.incentive_to_login.v2.support.title',
    subtitle: 'mobile_app.general.incentive_to_login.v2.support.subtitle',
  },
];

/** What an account is good for, with the ways to one. */
export function IncentiveToLogInView({
  onSignInPress,
  onRegisterPress,
  isSmallDevice,
}: IncentiveToLogInViewProps) {
  return (
    <ScrollViewWithFixedBottom
      scrollViewContent={
        <View style={styles.content}>
          <GlobeAnimation height={isSmallDevice ? 125 : 165} />
          <Text role="heading" aria-level={1} style={styles.title}>
            {getLocalizedValueFor('mobile_app.general.incentive_to_login.v2.title')}
          </Text>
          {benefits.map((benefit) => (
            <BenefitRow key={benefit.title} {...benefit} />
          ))}
        </View>
      }
      bottomContent={
        <View style={styles.buttons}>
          <CallToActionWithShadow
            title={getLocalizedValueFor('mobile_app.general.incentive_to_login.v2.sign_in')}
            onPress={onSignInPress}
            testID="SignIn"
          />
          <CallToActionWithShadow
            type={CallToActionWithShadowType.light}
            title={getLocalizedValueFor('mobile_app.general.incentive_to_login.v2.create_account')}
            onPress={onRegisterPress}
            testID="Register"
          />
        </View>
      }
    />
  );
}

function BenefitRow({ picture, title, subtitle }: Benefit) {
  return (
    <View style={styles.benefit}>
      <Illustration name={picture} height={PICTURE_HEIGHT} />
      <View style={styles.words}>
        <Text style={styles.benefitTitle}>{getLocalizedValueFor(title)}</Text>
        <Text style={styles.benefitSubtitle}>{getLocalizedValueFor(subtitle)}</Text>
      </View>
    </View>
  );
}

const PICTURE_HEIGHT = 56;

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'space-evenly',
    gap: LayoutDimensions.spacing4x,
    paddingBottom: LayoutDimensions.spacing4x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.center, Color.gray800),
  benefit: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing4x },
  words: { flex: 1 },
  benefitTitle: generateFontStyleWith(
    FontFamily.ubuntuBold,
    FontType.title3,
    FontAlignment.left,
    Color.gray800,
  ),
  benefitSubtitle: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray400,
  ),
  buttons: { gap: LayoutDimensions.spacing3x },
});
