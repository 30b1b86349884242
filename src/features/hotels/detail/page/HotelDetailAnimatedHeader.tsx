import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { navigationService } from '../../../../navigation/navigationService';
import { headerBackLabelKeys } from '../../../../ui/components/header/headerBackLabelKeys';
import { HeaderBackType } from '../../../../ui/components/header/headerBackType';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { BasicStatusBarStyle, setStatusBarStyle } from '../../../../ui/statusBar/setStatusBarStyle';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../../../ui/tokens/shadows';
import { FavouritesButtonContainer } from '../../../favourites/heart/FavouritesButtonContainer';
import { HotelDetailConstants } from './hotelDetailConstants';

const BUTTON_SIZE = 32;
const FADE_TO_WHITE = 16;
const TITLE_FADE = 24;

export type HotelDetailAnimatedHeaderProps = {
  /** How far the page has scrolled. */
  scrollY: SharedValue<number>;
  /** What lies between the photos and the hotel's name. */
  bannerHeight: SharedValue<number>;
  title: string;
  showFavourite: boolean;
  isFavourite: boolean;
  isVelamaskHotel: boolean;
  productId: number;
  onFavouritePress: (productId: number) => void;
};

/** Only its buttons lie over the photos; once these have scrolled away it becomes a white bar with the hotel's name. */
export function HotelDetailAnimatedHeader({
  scrollY,
  bannerHeight,
  title,
  showFavourite,
  isFavourite,
  isVelamaskHotel,
  productId,
  onFavouritePress,
}: HotelDetailAnimatedHeaderProps) {
  const { top } = useSafeAreaInsets();
  const margin = Device.getHorizontalMarginValueBasedOnScreenSize();
  /** Where the photos have nearly gone below the bar. */
  const whiteFrom = HotelDetailConstants.mainGalleryHeight - top - 32 - 28;
  /** Where the page's own title has gone below the bar. */
  const titleFrom = whiteFrom + 48 + 16;
  useStatusBarOver(scrollY, whiteFrom);

  const barStyle = useAnimatedStyle(() => {
    const y = scrollY.get();
    return {
      backgroundColor: interpolateColor(
        y,
        [whiteFrom - FADE_TO_WHITE, whiteFrom],
        [Color.transparent, Color.gray0],
      ),
    };
  }, [whiteFrom]);
  const edgeStyle = useAnimatedStyle(
    () => ({
      opacity: interpolate(
        scrollY.get(),
        [whiteFrom - FADE_TO_WHITE, whiteFrom],
        [0, 1],
        Extrapolation.CLAMP,
      ),
    }),
    [whiteFrom],
  );
  const titleStyle = useAnimatedStyle(() => {
    const from = titleFrom + bannerHeight.get();
    return { opacity: interpolate(scrollY.get(), [from, from + TITLE_FADE], [0, 1], Extrapolation.CLAMP) };
  }, [titleFrom]);

  return (
    <Animated.View style={[styles.bar, { paddingTop: top + LayoutDimensions.spacing4x }, barStyle]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.edge, edgeStyle]} />
      <Animated.View
        style={[{ marginHorizontal: margin + BUTTON_SIZE + LayoutDimensions.spacing4x }, titleStyle]}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Animated.View>
      <Touchable
        aria-label={getLocalizedValueFor(headerBackLabelKeys[HeaderBackType.arrow])}
        hitSlop={HIT_SLOP}
        style={[styles.button, styles.back, { left: margin }]}
        testID="HotelDetailBack"
        onPress={() => navigationService.goBack()}
      >
        <Icon name="atomsIconsAIconsNavbarBack" size={20} color={Color.gray800} />
      </Touchable>
      <View style={[styles.button, { right: margin }]}>
        {showFavourite && !isVelamaskHotel && (
          <FavouritesButtonContainer
            productId={productId}
            hotelName={title}
            isFavourite={isFavourite}
            onFavouritePress={onFavouritePress}
          />
        )}
      </View>
    </Animated.View>
  );
}

/** Light signs over the photos, dark ones over the white bar. What lies on top of the page has its own. */
function useStatusBarOver(scrollY: SharedValue<number>, whiteFrom: number) {
  const isFocused = useIsFocused();
  const apply = useCallback(
    (isWhite: boolean) => {
      if (isFocused) {
        setStatusBarStyle(isWhite ? BasicStatusBarStyle.dark : BasicStatusBarStyle.light);
      }
    },
    [isFocused],
  );
  useEffect(() => apply(scrollY.get() > whiteFrom), [apply, scrollY, whiteFrom]);
  useAnimatedReaction(
    () => scrollY.get() > whiteFrom,
    (isWhite, wasWhite) => {
      if (wasWhite !== null && isWhite !== wasWhite) {
        scheduleOnRN(apply, isWhite);
      }
    },
    [whiteFrom, apply],
  );
}

const HIT_SLOP = (LayoutDimensions.spacing11x - BUTTON_SIZE) / 2;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,
    top: -1,
    left: -1,
    right: -1,
    paddingBottom: LayoutDimensions.spacing4x,
    pointerEvents: 'box-none',
  },
  /** The shadow, which over the photos would show as a line. */
  edge: { ...getShadowStyle(ShadowType.shadow6), pointerEvents: 'none' },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
  button: {
    position: 'absolute',
    bottom: LayoutDimensions.spacing3x,
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
  },
  back: { borderRadius: BUTTON_SIZE / 2, backgroundColor: Color.gray0 },
});
