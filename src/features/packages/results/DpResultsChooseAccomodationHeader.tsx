import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { linkOpener } from '../../../platform/linkOpener';
import { Icon } from '../../../ui/components/icons/Icon';
import { TitleAndDescriptionModal } from '../../../ui/components/sheets/TitleAndDescriptionModal';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getNumberOfHotelResultsLabel } from '../../hotels/results/getNumberOfHotelResultsLabel';
import type { HeaderTitleProps } from './DpResultsPreselectedFlightHeader';
import { getAtolUrl } from './getAtolUrl';
import { TitleWithInfo } from './TitleWithInfo';

type OpenSheet = 'explanation' | 'atol';

type Props = { pagination: { totalNumberOfResults?: number } };

/** Stands above the cards, with their number. */
export function DpResultsChooseAccomodationHeader({ pagination: { totalNumberOfResults } }: Props) {
  const [openSheet, setOpenSheet] = useState<OpenSheet>();
  const [atolUrl] = useState(() => getAtolUrl());
  if (!totalNumberOfResults) {
    return null;
  }
  const close = () => setOpenSheet(undefined);
  return (
    <>
      <ChooseAccommodationRow
        badge={atolUrl ? <AtolBadge onPress={() => setOpenSheet('atol')} /> : undefined}
        onInfoPress={() => setOpenSheet('explanation')}
      >
        <Text aria-live="polite" style={styles.count} testID="DpNumberOfResults">
          {getNumberOfHotelResultsLabel(
            totalNumberOfResults,
            'mobile_app.hdp.result',
            'mobile_app.hdp.results',
          )}
        </Text>
      </ChooseAccommodationRow>
      <ChooseAccomodationModal isVisible={openSheet === 'explanation'} onDismiss={close} />
      <AtolModal isVisible={openSheet === 'atol'} onDismiss={close} />
    </>
  );
}

/** The title with what is under it, which also stands above the placeholders of the list. */
export const ChooseAccommodationRow = ({
  badge,
  children,
  ...title
}: HeaderTitleProps & { badge?: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <DpResultsChooseAccommodationHeaderTitle {...title} />
      <View style={styles.countRow}>{children}</View>
    </View>
    {badge}
  </View>
);

const doNothing = () => undefined;

export const DpResultsChooseAccommodationHeaderTitle = ({
  onInfoPress = doNothing,
  infoIconVisible = true,
}: HeaderTitleProps) => (
  <TitleWithInfo
    icon="hotel"
    title={getLocalizedValueFor('mobile_app.hdp.choose_accomodation.title')}
    onInfoPress={infoIconVisible ? onInfoPress : undefined}
    testID="ChooseAccommodation"
  />
);

const AtolBadge = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    aria-label={getLocalizedValueFor('mobile_app.hdp.atol.title')}
    hitSlop={2}
    style={styles.atol}
    testID="AtolBadge"
    onPress={onPress}
  >
    <Icon name="atol" size={24} color={Color.primary400} />
  </Touchable>
);

type SheetProps = { isVisible: boolean; onDismiss: () => void };

export const ChooseAccomodationModal = (props: SheetProps) => (
  <TitleAndDescriptionModal
    {...props}
    body={{
      title: getLocalizedValueFor('mobile_app.hdp.choose_accomodation.title'),
      description: getLocalizedValueFor('mobile_app.hdp.choose_accomodation.body'),
      descriptionStyle: styles.explanation,
    }}
  />
);

/** What the protection of British package holidays covers. */
export const AtolModal = ({ isVisible, onDismiss }: SheetProps) => (
  <TitleAndDescriptionModal
    isVisible={isVisible}
    body={{
      title: getLocalizedValueFor('mobile_app.hdp.atol.title'),
      description: getLocalizedValueFor('mobile_app.hdp.atol.body'),
      descriptionStyle: styles.explanation,
    }}
    callToActions={{
      primary: {
        label: getLocalizedValueFor('mobile_app.hdp.ranking_criteria.cta'),
        onPress: () => {
          const url = getAtolUrl();
          if (url) {
            void linkOpener.open(url).catch(() => undefined);
          }
          onDismiss();
        },
      },
    }}
    onDismiss={onDismiss}
  />
);

const { left } = FontAlignment;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing4x,
  },
  texts: { flex: 1, gap: LayoutDimensions.spacing },
  countRow: { justifyContent: 'center', minHeight: LayoutDimensions.spacing5x },
  count: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, left, Color.gray400),
  atol: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing10x,
    height: LayoutDimensions.spacing10x,
    borderRadius: LayoutDimensions.spacing5x,
    backgroundColor: Color.primary50,
  },
  explanation: { textAlign: 'left' },
});
