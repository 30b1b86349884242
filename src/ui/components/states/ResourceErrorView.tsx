import { ErrorControlledView, type ErrorControlledViewProps } from './ErrorControlledView';

/** How the views that follow a resource are told what their error screen says. */
export type ResourceErrorProps = {
  errorTitle?: ErrorControlledViewProps['title'];
  errorBody?: ErrorControlledViewProps['body'];
  errorSource?: ErrorControlledViewProps['source'];
  errorCtaTitleKey?: ErrorControlledViewProps['ctaTitleKey'];
  onErrorCtaPress?: ErrorControlledViewProps['onPress'];
  errorStyle?: ErrorControlledViewProps['style'];
};

export function ResourceErrorView(props: ResourceErrorProps) {
  return (
    <ErrorControlledView
      title={props.errorTitle}
      body={props.errorBody}
      source={props.errorSource}
      ctaTitleKey={props.errorCtaTitleKey}
      style={props.errorStyle}
      onPress={props.onErrorCtaPress}
    />
  );
}
