import { type HeaderBackElementProps, HeaderBackIcon } from './HeaderBackIcon';
import { headerBackLabelKeys } from './headerBackLabelKeys';
import { HeaderBackType } from './headerBackType';

export function HeaderBackArrow(props: HeaderBackElementProps) {
  return (
    <HeaderBackIcon
      {...props}
      icon="atomsIconsAIconsNavbarBack"
      labelKey={headerBackLabelKeys[HeaderBackType.arrow]}
      testID="HeaderBackArrow"
    />
  );
}
