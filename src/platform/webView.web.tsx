import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './webViewTypes';

type PageWindow = Window & { eval: (script: string) => unknown };

/** A browser lets the app look into pages of its own address alone; of the others it knows that they have loaded. */
const windowOf = (frame: HTMLIFrameElement | null): PageWindow | undefined => {
  try {
    return frame?.contentWindow?.location.href ? (frame.contentWindow as PageWindow) : undefined;
  } catch {
    return undefined;
  }
};

/** Web pages inside the app's own page. A browser adds no headers, and keeps what the pages store as it keeps the rest. */
export const WebView = ({
  ref,
  address,
  mayLocate,
  script,
  mayOpen = () => true,
  onChange,
  onLoadStart,
  onLoad,
  onMessage,
  loader,
  style,
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoaded, setLoaded] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      run: (text) => void windowOf(frame.current)?.eval(text),
      post: (message) => frame.current?.contentWindow?.postMessage(message, '*'),
    }),
    [],
  );

  const told = useRef(onMessage);
  told.current = onMessage;
  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') told.current?.(data);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  const leave = (url: string) => {
    onLoadStart?.();
    onChange?.({ url, title: '', loading: true });
  };
  useEffect(() => leave(address), [address]);

  const arrive = () => {
    const page = windowOf(frame.current);
    const url = page?.location.href ?? address;
    if (script) page?.eval(script);
    page?.addEventListener('pagehide', () => leave(url));
    page?.document.addEventListener('click', (event) => {
      const link = (event.target as Element).closest('a');
      if (link && !mayOpen(link.href)) event.preventDefault();
    });
    setLoaded(true);
    onLoad?.(url);
    onChange?.({ url, title: page?.document.title ?? '', loading: false });
  };

  return (
    <View style={[styles.fill, style]}>
      <iframe
        ref={frame}
        src={address}
        title="Page"
        allow={mayLocate ? 'geolocation' : undefined}
        onLoad={arrive}
        style={{ border: 0, width: '100%', height: '100%', background: '#fff' }}
      />
      {!isLoaded && loader ? <View style={StyleSheet.absoluteFill}>{loader}</View> : null}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
