import type { ComponentType, ReactNode } from 'react';
import type { ResourceRecord } from '../../../core/resourceHelper';
import { type ResourceErrorProps, ResourceErrorView } from './ResourceErrorView';

/** What the view tells the loading component. */
type LoadingState = { isLoading: boolean; children?: ReactNode };

export type SkeletonListControlledViewProps<P extends LoadingState> = ResourceErrorProps & {
  resource: ResourceRecord<unknown>;
  /** While the next page or a refresh loads; the skeleton stays away then. */
  isRefreshing: boolean;
  loadingComponent: ComponentType<P>;
  /** `hasChildren` says that the loading component shows the children itself. */
  loadingComponentProps: Omit<P, keyof LoadingState> & { hasChildren?: boolean };
  /** Data that is there shows in any case. */
  enabledCache?: boolean;
  children: ReactNode;
};

/** A skeleton during the first load, then the children, or the error screen. */
export function SkeletonListControlledView<P extends LoadingState>({
  resource,
  isRefreshing,
  loadingComponent: LoadingComponent,
  loadingComponentProps,
  enabledCache: _enabledCache,
  children,
  ...errorProps
}: SkeletonListControlledViewProps<P>) {
  const hasData = (resource.data ?? null) !== null;
  if (!resource.isLoading && !hasData) {
    const hasError = (resource.error ?? null) !== null;
    return hasError ? <ResourceErrorView {...errorProps} /> : null;
  }
  const isLoading = resource.isLoading && !isRefreshing;
  // The compiler can't put together again what `Omit` took apart.
  const loadingProps = { ...loadingComponentProps, isLoading, children } as unknown as P;
  return (
    <>
      <LoadingComponent {...loadingProps} />
      {!loadingComponentProps.hasChildren && !isLoading && children}
    </>
  );
}
