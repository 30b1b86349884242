import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { getShadowStyle, type ShadowType } from '../../tokens/shadows';
import { HeaderBackArrow } from './HeaderBackArrow';
import { HeaderBackCancel } from './HeaderBackCancel';
import { HeaderBackCross } from './HeaderBackCross';
import { headerBackLabelKeys } from './headerBackLabelKeys';
import { HeaderBackType } from './headerBackType';

/** Of the stack's own header, below the status bar. */
export const ANDROID_HEADER_HEIGHT = 64;

/** The flat white header of the stack screens, with a back arrow. */
export function getDefaultHeaderOptions(): StackNavigationOptions {
  return {
    presentation: 'card',
    // In the browser a card grows with its content and the page scrolls, fixed areas included, unless it is told not to.
    cardStyle: { flex: 1 },
    headerStyle: {
      backgroundColor: Color.gray0,
      borderBottomColor: Color.gray0,
      borderBottomWidth: 0,
      shadowColor: 'transparent',
      elevation: 0,
    },
    headerTintColor: Color.gray800,
    headerTitleStyle: {
      ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
      // The bold face is a font of its own: the header's weight would make it bold twice.
      fontWeight: 'normal',
    },
    headerTitleContainerStyle: { paddingHorizontal: LayoutDimensions.spacing2x },
    headerTitleAlign: 'center',
    headerBackButtonDisplayMode: 'minimal',
    ...getHeaderBackOption(HeaderBackType.arrow),
  };
}

/**
 * With a callback the element replaces the header's back button and only calls it. Without one it is the picture of
 * that button, which goes back.
 */
export function getHeaderBackOption(
  type: HeaderBackType,
  backCallback?: () => void,
  disabled = false,
): Pick<StackNavigationOptions, 'headerLeft' | 'headerBackImage' | 'headerBackAccessibilityLabel'> {
  return backCallback
    ? { headerLeft: () => renderBackElement(type, disabled, backCallback) }
    : {
        headerBackImage: () => renderBackElement(type, disabled),
        // By itself the button is read out with the route's name.
        headerBackAccessibilityLabel: getLocalizedValueFor(headerBackLabelKeys[type]),
      };
}

function renderBackElement(
  type: HeaderBackType,
  disabled: boolean,
  closeCallBack?: () => void,
): ReactElement {
  switch (type) {
    case HeaderBackType.cancel:
      return <HeaderBackCancel disabled={disabled} closeCallBack={closeCallBack} />;
    case HeaderBackType.cross:
      return <HeaderBackCross disabled={disabled} closeCallBack={closeCallBack} />;
    default:
      return <HeaderBackArrow disabled={disabled} closeCallBack={closeCallBack} />;
  }
}

/** For a screen whose content names it: an empty title would still be read out as a heading. */
export function getUntitledHeaderOption(): Pick<StackNavigationOptions, 'title' | 'headerTitle'> {
  return { title: '', headerTitle: () => null };
}

/** Replaces the whole default header style, background and all. */
export function getShadowHeaderOption(type: ShadowType): Pick<StackNavigationOptions, 'headerStyle'> {
  return { headerStyle: getShadowStyle(type) };
}
