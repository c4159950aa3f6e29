import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { originOf } from '@/platform/links/originOf';
import { hear, type WebViewProps } from './webViewTypes';

type PageWindow = Window & { eval: (script: string) => unknown };

/** The window of the frame's page. Undefined for pages of other sites, because browsers don't let the app read them. */
const windowOf = (frame: HTMLIFrameElement | null): PageWindow | undefined => {
  try {
    return frame?.contentWindow?.location.href ? (frame.contentWindow as PageWindow) : undefined;
  } catch {
    return undefined;
  }
};

/** Runs a script in the page. Does nothing if the page's own rules forbid it. */
const runIn = (page: PageWindow | undefined, script: string) => {
  try {
    page?.eval(script);
  } catch (error) {
    console.warn(error);
  }
};

const isCopy = (page: Window) => page.location.href === 'about:srcdoc';

/**
 * True if the page needs headers. Then the app must fetch the page itself, because a browser can't send them when it
 * loads a page into a frame. The header `Referer` doesn't count, because the app can't set it in a browser at all.
 */
const needsFetching = (headers: WebViewProps['headers'] = {}) =>
  Object.keys(headers).some((name) => name.toLowerCase() !== 'referer');

/**
 * Gives a page the object by which pages send messages on a phone. Like on a phone, a second argument makes it throw, so
 * that tests in a browser find this mistake.
 */
const bridge = `window.ReactNativeWebView ??= {
  postMessage(text, ...more) {
    if (more.length) throw new TypeError('postMessage takes only one argument on a phone');
    parent.postMessage(text, '*');
  },
};`;

/** Makes the links in a copied page lead to the same places as in the original, and lets the page send messages. */
const copyOf = (html: string, address: string) => {
  const before = (/<head[^>]*>/i.exec(html) ?? /<!doctype[^>]*>/i.exec(html))?.[0] ?? '';
  const base = `<base href="${address.replaceAll('"', '%22')}">`;
  return html.replace(before, () => `${before}${base}<script>${bridge}</script>`);
};

/** The rights of the pages in the frame. `allow-top-navigation` is missing, so that no page can replace the app. */
const freedoms = 'allow-scripts allow-forms allow-modals allow-downloads allow-popups';

/** True unless the page comes from another site. An address without an origin belongs to the app's own host. */
const isOwnPage = (address: string) => {
  const origin = originOf(address);
  return !/^http/.test(origin) || origin === location.origin;
};

/**
 * Shows web pages inside the app's own page. `isPrivate` has no effect here, because the app can't delete the data that
 * other sites store in the browser.
 */
export const WebView = ({
  ref,
  address,
  html,
  headers,
  isSealed = false,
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
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoaded, setLoaded] = useState(false);
  /** True while the frame shows `html`. Such a page has the origin of the app, and not that of its `address`. */
  const showsHtml = () => {
    const page = windowOf(frame.current);
    return html !== undefined && page !== undefined && isCopy(page);
  };
  useImperativeHandle(ref, () => ({
    run: (text) => runIn(windowOf(frame.current), text),
    post: (message, origin) => {
      const isForHtml = showsHtml() && origin === originOf(address);
      frame.current?.contentWindow?.postMessage(message, isForHtml ? location.origin : origin);
    },
  }));

  // Without an origin, the page can't read the app's data. Neither can the pages that it leads to.
  const hasNoOrigin = isSealed && isOwnPage(address);
  const listen = useEffectEvent(({ source, data, origin }: MessageEvent) => {
    const sender = (hasNoOrigin && origin === 'null') || showsHtml() ? address : origin;
    if (source === frame.current?.contentWindow && typeof data === 'string') hear(listening, data, sender);
  });
  useEffect(() => {
    const onMessage = (event: MessageEvent) => listen(event);
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  }, []);

  const [fetched, setFetched] = useState<{ from: string; html?: string }>({ from: '' });
  // The app can't run a script in a page without an origin. So it shows a copy that contains the script.
  const ownScript = hasNoOrigin && script ? `<script>${script}</script>` : '';
  const isFetched = html === undefined && (ownScript !== '' || needsFetching(headers));
  const isComing = isFetched && fetched.from !== address;
  const fail = useEffectEvent(() => onLoadFailed?.());
  useEffect(() => {
    if (!isFetched) return;
    const stop = new AbortController();
    fetch(address, { headers, signal: stop.signal })
      .then((answer) => answer.text())
      .then(
        (text) => setFetched({ from: address, html: text + ownScript }),
        () => {
          if (stop.signal.aborted) return;
          // The address may lead to another site, whose pages the app can't copy.
          if (ownScript) setFetched({ from: address });
          else fail();
        },
      );
    return () => stop.abort();
  }, [address, isFetched]);
  const copy = isFetched ? fetched.html : html;
  // With `allow-same-origin`, a copied page could read the app's data. So a copy gets `allow-same-origin` only if it comes
  // with the app, or if the original is one of the app's own pages.
  const hasOrigin = !hasNoOrigin && (!isFetched || originOf(address) === location.origin);
  const rights = [freedoms, hasOrigin && 'allow-same-origin', !hasNoOrigin && 'allow-popups-to-escape-sandbox'];

  const leave = (url: string) => {
    onLoadStart?.();
    onChange?.({ url, title: '', loading: true });
  };
  /** The URL of the page. The app can't read it from another site's page, so it remembers the link that leads there. */
  const shown = useRef(address);
  useEffect(() => {
    shown.current = address;
    leave(address);
  }, [address]);

  const arrive = () => {
    const page = windowOf(frame.current);
    if (page) shown.current = isCopy(page) ? address : page.location.href;
    const url = shown.current;
    if (script || listening.onMessage) runIn(page, `${bridge}${script ?? ''}`);
    page?.addEventListener('pagehide', () => leave(url));
    page?.addEventListener('hashchange', () => onChange?.({ url: page.location.href, title: '', loading: false }));
    page?.document.addEventListener('click', (event) => {
      const link = (event.target as Element).closest('a');
      if (link && !mayOpen(link.href)) event.preventDefault();
      else if (link && !event.defaultPrevented && !link.target) shown.current = link.href;
    });
    setLoaded(true);
    onLoad?.(url);
    onChange?.({ url, title: page?.document.title ?? '', loading: false });
  };

  return (
    <View style={[styles.fill, style]}>
      {isComing ? null : (
        <iframe
          ref={frame}
          {...(copy === undefined ? { src: address } : { srcDoc: copyOf(copy, address) })}
          title="Page"
          sandbox={rights.filter(Boolean).join(' ')}
          allow={mayLocate ? 'geolocation' : undefined}
          onLoad={arrive}
          style={{ border: 0, width: '100%', height: '100%', background: '#fff' }}
        />
      )}
      {!isLoaded && loader ? <View style={StyleSheet.absoluteFill}>{loader}</View> : null}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
