import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Runs a script in the page. */
  run: (script: string) => void;
  /** The page hears it as its window's event "message". */
  post: (message: string) => void;
}

export interface PageState {
  url: string;
  title: string;
  loading: boolean;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  address: string;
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
  /** A page has said something: `(window.ReactNativeWebView ?? parent).postMessage(text, '*')`. */
  onMessage?: (text: string) => void;
  /** Shown until the first page is there. */
  loader?: ReactNode;
  style?: StyleProp<ViewStyle>;
}
