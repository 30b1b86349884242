import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { PageFrame } from './pageFrame';
import type { WebViewProps } from './webViewTypes';

export function WebView({ ref, ...properties }: WebViewProps) {
  const latest = useRef(properties);
  latest.current = properties;
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef<PageFrame>(undefined);

  useEffect(() => {
    if (!frame.current) {
      return undefined;
    }
    const opened = new PageFrame(frame.current, () => latest.current);
    page.current = opened;
    return () => opened.dispose();
  }, []);

  const { uri } = properties.source;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another address is another page; the headers go with it.
  useEffect(() => page.current?.start(latest.current.source), [uri]);

  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => page.current?.injectJavaScript(script),
    goBack: () => page.current?.goBack(),
  }));

  return (
    <View style={[{ flex: 1 }, properties.style]} testID={properties.testID}>
      <iframe ref={frame} title={document.title} style={{ border: 0, width: '100%', height: '100%' }} />
    </View>
  );
}
