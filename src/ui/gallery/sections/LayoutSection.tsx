import { View } from 'react-native';
import { CallToActionWithShadow } from '../../components/buttons/CallToActionWithShadow';
import { BottomBar } from '../../components/layout/BottomBar';
import { CollapsibleText } from '../../components/layout/CollapsibleText';
import { HighlightableCard } from '../../components/layout/HighlightableCard';
import { HorizontalDivider } from '../../components/layout/HorizontalDivider';
import { Separator } from '../../components/layout/Separator';
import { VerticalDashedDivider } from '../../components/layout/VerticalDashedDivider';
import { VerticalDivider } from '../../components/layout/VerticalDivider';
import { listCardStyles } from '../../components/lists/listCardStyles';
import { Text } from '../../components/Text';
import { Color } from '../../tokens/color';
import { GallerySection } from '../GallerySection';

const doNothing = () => undefined;
const fare = (
  <View style={[listCardStyles.card, listCardStyles.row]}>
    <Text style={listCardStyles.title}>Flex fare</Text>
    <Text style={listCardStyles.title}>£249</Text>
  </View>
);

export function LayoutSection() {
  return (
    <GallerySection title="Layout">
      <HorizontalDivider withSeparator />
      <HorizontalDivider />
      <Separator />
      <View style={{ flexDirection: 'row', gap: 16, height: 130 }}>
        <VerticalDashedDivider
          verticalHeight={70}
          dashesHeight={6}
          dashesTopMargin={2}
          dashColor={Color.gray200}
          marginHorizontal={8}
          withInitialDot
          withFinalDot
        />
        <VerticalDivider />
        <CollapsibleText
          title="Operated by another airline"
          description="The flight is sold by one airline and flown by another one. Check in with the airline that flies."
          iconSource="information"
          collapsed={false}
          style={{ flex: 1 }}
        />
      </View>
      <HighlightableCard highlighted icon="best" text="Recommended" onPress={doNothing}>
        {fare}
      </HighlightableCard>
      <HighlightableCard highlighted={false} onPress={doNothing}>
        {fare}
      </HighlightableCard>
      <BottomBar>
        <CallToActionWithShadow title="Continue" onPress={doNothing} />
      </BottomBar>
    </GallerySection>
  );
}
