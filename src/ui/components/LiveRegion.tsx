import { View, type ViewProps } from 'react-native';
import { Announcement, type AnnouncementProps } from './Announcement';

type LiveRegionProps = ViewProps & AnnouncementProps;

/** Tells its changes to who can't see them, iPhones by the `text`. A `Text` with `aria-live` does so itself. */
export const LiveRegion = ({ text, isNew, children, ...props }: LiveRegionProps) => (
  // Android would leave out a view that draws nothing, and what it tells with it.
  <View aria-live="polite" collapsable={false} {...props}>
    {children}
    <Announcement text={text} isNew={isNew} />
  </View>
);
