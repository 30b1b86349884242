import { type HeaderBackElementProps, HeaderBackIcon } from './HeaderBackIcon';
import { headerBackLabelKeys } from './headerBackLabelKeys';
import { HeaderBackType } from './headerBackType';

export function HeaderBackCross(props: HeaderBackElementProps) {
  return (
    <HeaderBackIcon
      {...props}
      icon="aIconsNavbarClose"
      labelKey={headerBackLabelKeys[HeaderBackType.cross]}
      testID="HeaderBackCross"
    />
  );
}
