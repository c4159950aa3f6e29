import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { originOf } from '@/platform/links/originOf';

export interface WebViewHandle {
  run: (script: string) => void;
  /** Sends the page a "message" event. Does nothing if the page on screen has another origin. */
  post: (message: string, origin: string) => void;
}

export interface PageState {
  url: string;
  title: string;
  loading: boolean;
}

/** Pages send messages with `ReactNativeWebView.postMessage(text)`. On a phone, a second argument makes it throw. */
type Listening =
  | {
      onMessage: (text: string, origin: string) => void;
      /** Only messages from pages with the origins of these URLs are received. */
      hears: readonly string[];
    }
  | { onMessage?: undefined; hears?: undefined };

export type WebViewProps = Listening & {
  ref?: Ref<WebViewHandle>;
  address: string;
  /** The content of a page that comes with the app. It is shown as if it came from `address`. */
  html?: string;
  headers?: Readonly<Record<string, string>>;
  /**
   * Set it for a page that others have written. In a browser, the page may come from the app's own host, and could then
   * read the app's data. On a phone, no page can.
   */
  isSealed?: boolean;
  /** If this is true, the data that the pages store is lost when the view closes. */
  isPrivate?: boolean;
  sharesCookies?: boolean;
  playsInline?: boolean;
  /** Lets the pages ask for the device's position. */
  mayLocate?: boolean;
  /** Runs in each page once it has loaded. */
  script?: string;
  /** Asked before the view loads a URL. If the answer is false, the view stays on its page. */
  mayOpen?: (address: string) => boolean;
  onChange?: (page: PageState) => void;
  onLoadStart?: () => void;
  onLoad?: (address: string) => void;
  /** `isLost` is true if the phone has ended an open page to free memory. Nothing is shown then. */
  onLoadFailed?: (isLost?: boolean) => void;
  /** Shown until the first page has loaded. */
  loader?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Passes a message on if it comes from one of the pages in `hears`. */
export const hear = ({ onMessage, hears = [] }: Listening, text: string, sender: string) => {
  const origin = originOf(sender);
  if (origin && hears.some((address) => originOf(address) === origin)) onMessage?.(text, origin);
};
