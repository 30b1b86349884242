import { StyleSheet } from 'react-native';
import { FormScrollView, type FormScrollViewProps } from '../../../ui/forms/FormScrollView';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FOOTER_OVERLAP } from './FlightCartFooter';
import { HEADER_HEIGHT } from './header/headerHeight';

/** The form of a step, between its header and the price. */
export const StepScrollView = (props: Pick<FormScrollViewProps, 'children' | 'testID' | 'ref'>) => (
  <FormScrollView {...props} headerHeight={HEADER_HEIGHT} contentStyle={styles.content} />
);

const styles = StyleSheet.create({
  content: {
    paddingTop: LayoutDimensions.spacing6x,
    paddingBottom: LayoutDimensions.spacing6x + FOOTER_OVERLAP,
  },
});
