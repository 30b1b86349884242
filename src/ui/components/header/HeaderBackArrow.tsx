import { type HeaderBackElementProps, HeaderBackIcon } from './HeaderBackIcon';

export function HeaderBackArrow(props: HeaderBackElementProps) {
  return (
    <HeaderBackIcon
      {...props}
      icon="atomsIconsAIconsNavbarBack"
      labelKey="app.general.menu.need_help.booking_inquiry.chat.go_back"
      testID="HeaderBackArrow"
    />
  );
}
