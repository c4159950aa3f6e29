import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './webViewTypes';

/** Web pages inside the app. */
export const WebView = ({
  ref,
  address,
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
  onMessage,
  loader,
  style,
}: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(
    ref,
    () => ({
      run: (text) => view.current?.injectJavaScript(`${text};true`),
      post: (message) => view.current?.postMessage(message),
    }),
    [],
  );
  return (
    <NativeWebView
      ref={view}
      source={{ uri: address, headers }}
      originWhitelist={['*']}
      incognito={isPrivate}
      sharedCookiesEnabled={sharesCookies}
      allowsInlineMediaPlayback={playsInline}
      geolocationEnabled={mayLocate}
      injectedJavaScript={script && `${script};true`}
      onShouldStartLoadWithRequest={({ url }) => !url || mayOpen(url)}
      onNavigationStateChange={({ url, title, loading }) => onChange?.({ url, title, loading })}
      onLoadStart={onLoadStart}
      onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.url)}
      onError={onLoadFailed}
      // Without a listener the pages have nobody to speak to.
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      startInLoadingState
      renderLoading={loader ? () => <>{loader}</> : undefined}
      style={style}
    />
  );
};
