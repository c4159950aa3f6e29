import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from '@/platform/views/webView';
import type { WebViewProps } from '@/platform/views/webViewTypes';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { createStyles } from '@/ui/theme/createStyles';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface BankPageViewProps {
  /** Empty while it is still being asked for. */
  address?: string;
  headers?: WebViewProps['headers'];
  /** Runs in each page. */
  script?: string;
  /** Whether the page may lead to that address. A browser asks for pressed links alone. */
  mayOpen?: (address: string) => boolean;
  /** Hears each address that opens; `pageStep` knows what it means. */
  onAddress: (address: string) => void;
  /** Hears the page that shows, whosever it is. */
  onMessage?: (text: string) => void;
  /** Covers the page. */
  loadingMessage?: string;
}

/** The page of a bank or e-wallet, on which a payment or a link ends at an address of the service. */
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
  const [progress, setProgress] = useState({ tries: 0, hasOpened: false, hasFailed: false });
  const tryAgain = () => setProgress(({ tries }) => ({ tries: tries + 1, hasOpened: false, hasFailed: false }));
  return (
    <View style={styles.page}>
      {progress.hasFailed ? (
        <View style={styles.failed}>
          <LoadFailed text={texts.PAGE_NOT_LOADED} onTryAgain={tryAgain} />
        </View>
      ) : address ? (
        <WebView
          key={progress.tries}
          address={address}
          headers={headers}
          script={script}
          mayOpen={mayOpen}
          onChange={({ url }) => {
            // A view is blank before its first page: that is no address to judge.
            if (!url || url === 'about:blank') return;
            setShown(url);
            onAddress(url);
          }}
          onLoad={() => setProgress((before) => (before.hasOpened ? before : { ...before, hasOpened: true }))}
          // A later page may fail after the payment has been made: its owner leaves it by the way back.
          onLoadFailed={() => setProgress((before) => (before.hasOpened ? before : { ...before, hasFailed: true }))}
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
