import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { AlertBox } from '../../../../ui/components/alerts/AlertBox';
import { AlertHeaderSize, AlertType } from '../../../../ui/components/alerts/alertType';
import { MarkdownText } from '../../../../ui/components/markdown/MarkdownText';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { detailStyles } from '../detailStyles';

/** What the traveller has to bring along. */
export const ImportantInformation = ({ textKey }: { textKey: TranslationKey }) => (
  <AlertBox
    type={AlertType.informative}
    headerSize={AlertHeaderSize.Big}
    borderless={false}
    title={getLocalizedValueFor('mobile_app.bookings.ancillaries.car.banner.title')}
    style={styles.banner}
  >
    <MarkdownText markdownStyles={markdownStyles}>{getLocalizedValueFor(textKey)}</MarkdownText>
  </AlertBox>
);

const { fontSize, lineHeight } = detailStyles.text;
const markdownStyles = { text: { fontSize, lineHeight, color: Color.info800 } };

const styles = StyleSheet.create({ banner: { marginTop: LayoutDimensions.spacing6x } });
