/*
 * Lays out a picture, a heading, a text and a button in one centred column. It decides nothing
 * itself: the signed-out and the empty state pass their own texts and press handler.
 */
import { ScrollView, StyleSheet } from 'react-native';
import {
  CallToActionWithShadow,
  type CallToActionWithShadowProps,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../ui/components/illustrations/illustrations';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type FavouritesInvitationProps = {
  picture: IllustrationName;
  title: string;
  body: string;
  /**
   * Leaves out the button's container style and test id, which are set here and so are equal for
   * both users of this component.
   */
  button: Pick<CallToActionWithShadowProps, 'title' | 'loading' | 'onPress'>;
};

/** What the favourites tab says while it has nothing to show, with the way on. */
export function FavouritesInvitation({ picture, title, body, button }: FavouritesInvitationProps) {
  // Scrolls, so the button can still be reached in a low window or with large text. The button's
  // props are spread first, and the style and test id after them win.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Illustration name={picture} height={145} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.body}>{body}</Text>
      <CallToActionWithShadow {...button} containerStyle={styles.button} testID="FavouritesSearchCTA" />
    </ScrollView>
  );
}

const { center } = FontAlignment;

/**
 * Centring the items keeps the button from stretching over the full width, so it needs a minimum
 * of its own for short titles.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: 112,
    paddingHorizontal: LayoutDimensions.spacing8x,
    paddingBottom: LayoutDimensions.spacing8x,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, center, Color.gray800),
    marginTop: LayoutDimensions.spacing5x,
  },
  body: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, center, Color.gray400),
    marginTop: LayoutDimensions.spacing,
    marginBottom: LayoutDimensions.spacing6x,
  },
  button: { minWidth: 140 },
});
