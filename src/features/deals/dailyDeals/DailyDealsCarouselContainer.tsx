import type { StyleProp, ViewStyle } from 'react-native';

type Props = {
  height: number;
  /** Of what lies over the pictures: it keeps clear of the phone's status bar. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** The daily deals on top of the home. They have no pictures yet. */
export function DailyDealsCarouselContainer(_props: Props) {
  return null;
}
