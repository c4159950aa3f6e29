import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from '@/platform/views/webView';
import type { WebViewProps } from '@/platform/views/webViewTypes';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { createStyles } from '@/ui/theme/createStyles';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface BankPageViewProps {
  /** The URL of the first page. It is empty while the app is still loading the URL. */
  address?: string;
  headers?: WebViewProps['headers'];
  /** A script that runs in each page. */
  script?: string;
  /** Returns true if the page may open a URL. In a browser, this is only called for links that the owner presses. */
  mayOpen?: (address: string) => boolean;
  /** Called with each URL that the page opens. `pageStep` returns what the URL means. */
  onAddress: (address: string) => void;
  /** Called with each message that the page sends to the app, even after the page has moved to another site. */
  onMessage?: (text: string) => void;
  /** Covers the page with this message. */
  loadingMessage?: string;
}

/**
 * The page of a bank or e-wallet, where the owner pays or links an account. At the end, the page opens a URL of the
 * top-up service.
 */
export const BankPageView = ({
  address = '',
  headers,
  script,
  mayOpen,
  onAddress,
  onMessage = () => {},
  loadingMessage,
}: BankPageViewProps) => {
  const styles = useStyles();
  const [shown, setShown] = useState(address);
  const [progress, setProgress] = useState({ tries: 0, hasOpened: false, hasFailed: false, lostPage: '' });
  const tryAgain = () =>
    setProgress((before) => ({ ...before, tries: before.tries + 1, hasOpened: false, hasFailed: false }));
  return (
    <View style={styles.page}>
      {progress.hasFailed ? (
        <View style={styles.failed}>
          <LoadFailed text={texts.PAGE_NOT_LOADED} onTryAgain={tryAgain} />
        </View>
      ) : address ? (
        <WebView
          key={progress.tries}
          address={progress.lostPage || address}
          headers={progress.lostPage ? undefined : headers}
          script={script}
          mayOpen={mayOpen}
          onChange={({ url }) => {
            // Before the first page opens, the view is at "about:blank". Ignore this URL.
            if (!url || url === 'about:blank') return;
            setShown(url);
            onAddress(url);
          }}
          onLoad={() => setProgress((before) => (before.hasOpened ? before : { ...before, hasOpened: true }))}
          // A later page may fail after the payment was made. So keep the page open, and don't offer to load it again. But
          // if the phone has ended the page, only its URL is left. Then open this URL, and not the first page.
          onLoadFailed={(isLost) =>
            setProgress((before) => {
              if (before.hasOpened && !isLost) return before;
              return { ...before, hasFailed: true, lostPage: before.hasOpened ? shown : before.lostPage };
            })
          }
          hears={[address, shown]}
          onMessage={onMessage}
          loader={<ZTLoader size={94} />}
        />
      ) : null}
      {loadingMessage ? (
        <View style={StyleSheet.absoluteFill}>
          <ZTLoader size={94} loadingText={loadingMessage} containerStyles={styles.cover} />
        </View>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.surface },
  failed: { flex: 1, justifyContent: 'center', paddingHorizontal: 14 },
  cover: { opacity: 0.9 },
}));
