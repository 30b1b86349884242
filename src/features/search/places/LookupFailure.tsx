import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LiveRegion } from '../../../ui/components/LiveRegion';
import { ListDivider } from '../../../ui/components/lists/ListDivider';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Says that places could not be looked up: nothing found would be something else. */
export function LookupFailure({ onRetry }: { onRetry: () => void }) {
  const message = getLocalizedValueFor('mobile_app.search.error.no_results');
  const retry = getLocalizedValueFor('mobile_app.general.error.retry.cta');
  return (
    <>
      <ListDivider />
      <LiveRegion role="alert" aria-live="assertive" text={message} style={styles.row}>
        <Text style={styles.message}>{message}</Text>
        <Touchable aria-label={retry} style={styles.retry} onPress={onRetry}>
          <Text style={styles.retryText}>{retry}</Text>
        </Touchable>
      </LiveRegion>
    </>
  );
}

const { ubuntuRegular, ubuntuBold } = FontFamily;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: LayoutDimensions.spacing,
    paddingLeft: LayoutDimensions.spacing4x,
  },
  message: {
    ...generateFontStyleWith(ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
    flex: 1,
  },
  retry: {
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing11x,
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
  retryText: generateFontStyleWith(ubuntuBold, FontType.title4, FontAlignment.center, Color.primary400),
});
