import { Circle, Path } from 'react-native-svg';
import { Color } from '../../tokens/color';

/** Two wings that rise to the sun, for blue grounds. Drawn on a field of 65 by 67, into an `Svg`. */
export function BrandMark() {
  return (
    <>
      <Path d="M6 14c8.8.4 14.2 4.6 17.5 12l8 18.4-4.3 11.8c-2.7-.5-4.9-2.2-6-4.8z" fill={Color.primary100} />
      <Path d="M59 8C44 11.5 34.8 20.6 30.3 34.8l-6.1 18.7c3.2 4.5 10.6 4.1 13.3-1z" fill={Color.gray0} />
      <Circle cx={30} cy={13} r={5} fill={Color.flash_sales_primary} />
    </>
  );
}
