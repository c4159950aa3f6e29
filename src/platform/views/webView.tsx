import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { hear, type WebViewProps } from './webViewTypes';

/**
 * A script that gives a message to the page. It checks the origin first, because the view may show another page by
 * then.
 */
const postIn = (message: string, origin: string) =>
  `if (location.origin === ${JSON.stringify(origin)}) document.dispatchEvent(
    new MessageEvent('message', { data: ${JSON.stringify(message)}, bubbles: true }));true`;

/** Web pages inside the app. */
export const WebView = ({
  ref,
  address,
  html,
  headers,
  isPrivate,
  sharesCookies,
  playsInline,
  mayLocate,
  script,
  mayOpen = () => true,
  onChange,
  onLoadStart,
  onLoad,
  onLoadFailed,
  loader,
  style,
  ...listening
}: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  const loaded = useRef<ReturnType<typeof setTimeout>>(undefined);
  useImperativeHandle(
    ref,
    () => ({
      run: (text) => view.current?.injectJavaScript(`${text};true`),
      post: (message, origin) => view.current?.injectJavaScript(postIn(message, origin)),
    }),
    [],
  );
  return (
    <NativeWebView
      ref={view}
      source={html === undefined ? { uri: address, headers } : { html, baseUrl: address }}
      originWhitelist={['*']}
      incognito={isPrivate}
      sharedCookiesEnabled={sharesCookies}
      allowsInlineMediaPlayback={playsInline}
      geolocationEnabled={mayLocate}
      injectedJavaScript={script && `${script};true`}
      onShouldStartLoadWithRequest={({ url }) => !url || mayOpen(url)}
      onNavigationStateChange={({ url, title, loading }) => onChange?.({ url, title, loading })}
      // If a page changes its URL without loading a new page, the phone reports only a start, and no end.
      onLoadStart={({ nativeEvent }) => nativeEvent.loading && onLoadStart?.()}
      // The phone reports a page that has failed as loaded first. So this waits for the failure.
      onLoad={({ nativeEvent: { url } }) => {
        loaded.current = setTimeout(() => onLoad?.(url), 50);
      }}
      onError={() => {
        clearTimeout(loaded.current);
        onLoadFailed?.();
      }}
      onRenderProcessGone={() => onLoadFailed?.(true)}
      // This is always set, because pages can't send messages without it.
      onMessage={({ nativeEvent }) => hear(listening, nativeEvent.data, nativeEvent.url)}
      startInLoadingState
      renderLoading={loader ? () => <View style={StyleSheet.absoluteFill}>{loader}</View> : undefined}
      // Draws nothing, so that the phone's own error page shows. That page is in the phone's language.
      renderError={() => <></>}
      style={style}
    />
  );
};
