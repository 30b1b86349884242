import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { RootParamList } from '../../../navigation/rootParamList';
import type { WrappedWebViewHandle } from '../../../navigation/webView/WrappedWebView';
import { closeChatScript } from './closeChatScript';

/** The page has to hear that it is over before it goes. */
const LEAVING_TIME = 150;

/**
 * Ends the conversation on every way out, and goes that way once the page knows. The phone's and the browser's back
 * button ask first. Gives what closes the chat.
 */
export function useLeaving(
  { navigation, route }: StackScreenProps<RootParamList, 'ChatScreen'>,
  webView: { readonly current: WrappedWebViewHandle | null },
  ask: () => void,
): () => void {
  const wayOut = useRef<{ action: NavigationAction; openScreens: readonly string[] }>(undefined);
  const isOver = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const go = () => {
    isOver.current = true;
    const state = navigation.getState();
    // A link can open a screen right after the move that closes the chat: that screen stays, and only the chat goes.
    const hasNewScreen = state.routes.some(({ key }) => !wayOut.current?.openScreens.includes(key));
    const routes = state.routes.filter(({ key }) => key !== route.key);
    if (hasNewScreen) {
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
    } else if (wayOut.current) {
      navigation.dispatch(wayOut.current.action);
    }
  };
  const leaveBy = (action: NavigationAction) => {
    const isFirst = !wayOut.current;
    wayOut.current = { action, openScreens: navigation.getState().routes.map(({ key }) => key) };
    if (!webView.current) {
      go();
    } else if (isFirst) {
      webView.current.injectJavaScriptAtRuntime(closeChatScript);
      timer.current = setTimeout(go, LEAVING_TIME);
    }
  };

  const onRemoval = useEffectEvent((action: NavigationAction, hold: () => void) => {
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (isOver.current || !(isBack || webView.current)) {
      return;
    }
    hold();
    if (!isBack) {
      leaveBy(action);
    } else if (!wayOut.current) {
      ask();
    }
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!event.defaultPrevented) {
          onRemoval(event.data.action, () => event.preventDefault());
        }
      }),
    [navigation],
  );
  useEffect(() => () => clearTimeout(timer.current), []);

  return () => {
    if (!wayOut.current) {
      leaveBy(StackActions.pop());
    }
  };
}
