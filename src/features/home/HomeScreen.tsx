import { View } from 'react-native';
import { Color } from '../../ui/tokens/color';

/** The first tab. */
export default function HomeScreen() {
  return <View style={{ flex: 1, backgroundColor: Color.gray0 }} />;
}
