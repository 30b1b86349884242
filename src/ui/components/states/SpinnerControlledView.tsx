import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ResourceRecord } from '../../../core/resourceHelper';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { MaterialCenteredLoaderWithMessage } from '../loaders/MaterialCenteredLoaderWithMessage';
import { type ResourceErrorProps, ResourceErrorView } from './ResourceErrorView';

type SpinnerControlledViewProps = ResourceErrorProps & {
  resource: ResourceRecord<unknown>;
  loadingMessage?: string;
  /** Keeps showing what is there when a refresh fails. */
  enabledCache?: boolean;
  children: ReactNode;
};

/** A spinner during the first load, then the children, or the error screen. */
export function SpinnerControlledView({
  resource,
  loadingMessage,
  enabledCache = false,
  children,
  ...errorProps
}: SpinnerControlledViewProps) {
  const { bottom } = useSafeAreaInsets();
  const hasData = (resource.data ?? null) !== null;
  if (resource.isLoading && !hasData) {
    return (
      <View style={[styles.loader, { marginBottom: bottom || LayoutDimensions.spacing4x }]}>
        <MaterialCenteredLoaderWithMessage message={loadingMessage} />
      </View>
    );
  }
  const hasError = (resource.error ?? null) !== null;
  return !hasError || (enabledCache && hasData) ? children : <ResourceErrorView {...errorProps} />;
}

const styles = StyleSheet.create({
  loader: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
