import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { originOf } from '@/platform/links/originOf';

export interface WebViewHandle {
  /** Runs a script in the page. */
  run: (script: string) => void;
  /** A page of that origin hears it as its window's event "message"; another one doesn't. */
  post: (message: string, origin: string) => void;
}

export interface PageState {
  url: string;
  title: string;
  loading: boolean;
}

/** A page says something by `(window.ReactNativeWebView ?? parent).postMessage(text, '*')`. */
type Listening =
  | {
      onMessage: (text: string, origin: string) => void;
      /** Addresses of the pages that are heard: those of their origins. All others speak in vain. */
      hears: readonly string[];
    }
  | { onMessage?: undefined; hears?: undefined };

export type WebViewProps = Listening & {
  ref?: Ref<WebViewHandle>;
  address: string;
  /** A page that comes with the app, shown as if it had come from the address. */
  html?: string;
  headers?: Readonly<Record<string, string>>;
  /** Nothing that the pages store outlives the view. */
  isPrivate?: boolean;
  sharesCookies?: boolean;
  playsInline?: boolean;
  /** The pages may ask where the device is. */
  mayLocate?: boolean;
  /** Runs in each page once it has loaded. */
  script?: string;
  /** Whether a page may lead to that address. */
  mayOpen?: (address: string) => boolean;
  onChange?: (page: PageState) => void;
  onLoadStart?: () => void;
  onLoad?: (address: string) => void;
  onLoadFailed?: () => void;
  /** Shown until the first page is there. */
  loader?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Hands a message on if it comes from a page that is to be heard. */
export const hear = ({ onMessage, hears = [] }: Listening, text: string, sender: string) => {
  const origin = originOf(sender);
  if (origin && hears.some((address) => originOf(address) === origin)) onMessage?.(text, origin);
};
