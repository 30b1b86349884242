import { type HeaderBackElementProps, HeaderBackIcon } from './HeaderBackIcon';

export function HeaderBackCross(props: HeaderBackElementProps) {
  return (
    <HeaderBackIcon
      {...props}
      icon="aIconsNavbarClose"
      labelKey="app.general.close"
      testID="HeaderBackCross"
    />
  );
}
