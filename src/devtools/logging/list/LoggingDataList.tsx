import { memo, use } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../core/resourceHelper';
import { AnimatedIllustration } from '../../../ui/components/illustrations/AnimatedIllustration';
import { SpinnerControlledView } from '../../../ui/components/states/SpinnerControlledView';
import { Device } from '../../../ui/tokens/device';
import { DevScreenNavigationHelper } from '../../devScreenNavigationHelper';
import { convertTextToJSON } from '../card/convertTextToJSON';
import { LoggingDataListItem } from '../card/LoggingDataListItem';
import { getWholeProperties } from '../getWholeProperties';
import type { LoggingData } from '../loggingData';
import { loadLoggingData } from '../loggingDataActions';
import { loggingDataStore } from '../loggingDataStore';
import { LoggingDataContext } from './LoggingDataContext';

/** In heights of the visible part: enough cards for a fast swipe. */
const WINDOW_SIZE = 5;

export function LoggingDataListContainer() {
  return <LoggingDataList data={loggingDataStore((state) => state.data)} />;
}

export function LoggingDataList({ data }: { data: ResourceRecord<LoggingData[]> }) {
  if (!data.data?.length && !data.isLoading) {
    return <LoggingDataEmptyData />;
  }
  // Every load empties the list first, so a new one begins at its top.
  return (
    <SpinnerControlledView resource={data} onErrorCtaPress={loadLoggingData}>
      <FlatList
        data={data.data}
        keyExtractor={({ id }) => id}
        windowSize={WINDOW_SIZE}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <LoggingDataListItemContainer item={item} />}
      />
    </SpinnerControlledView>
  );
}

/** The list holds the beginnings of the entries: what is copied or opened is fetched whole. */
const LoggingDataListItemContainer = memo(function LoggingDataListItemContainer({
  item,
}: {
  item: LoggingData;
}) {
  const { onShowToast } = use(LoggingDataContext);
  const copy = async () => onShowToast((await getWholeProperties(item)) ?? undefined);
  const expand = async () =>
    DevScreenNavigationHelper.navigateToLoggingExpandedScreen(
      convertTextToJSON(await getWholeProperties(item)),
    );
  return <LoggingDataListItem item={item} onContainerPress={copy} onExpandPress={expand} />;
});

function LoggingDataEmptyData() {
  const { width, height } = Device.getRealWindowSize();
  return (
    <View style={styles.empty}>
      <AnimatedIllustration
        name="emptyLog"
        style={{ width: width / 1.5, maxHeight: height / 1.5 }}
        testID="LoggingDataEmptyData"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The last card can be scrolled out from under the pills.
  list: {
    paddingBottom: 80,
  },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
