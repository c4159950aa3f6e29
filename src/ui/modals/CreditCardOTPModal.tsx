import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { appStrings } from '@/core/appStrings';
import { getCardOTPUrlParams, isCreditCardOTPFailed, isCreditCardOTPSuccess } from '@/core/values/cardChecks';
import { fetchData } from '@/platform/links/fetchData';
import { WebView } from '@/platform/views/webView';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { Toast } from '@/ui/overlays/Toast';
import { ScreenLoadFailed } from '@/ui/screens/ScreenLoadFailed';
import { createStyles } from '@/ui/theme/createStyles';

interface CreditCardOTPModalProps {
  /** The page on which the card's bank asks for the one-time code. */
  bankProviderURL: string;
  show: boolean;
  /** Called when the bank's page reports success. The order may still be unpaid, so ask the server. */
  onSuccessCreditCardOTP?: () => void;
  onFailedCreditCardOTP?: () => void;
}

/** Shows the page of the card's bank over the screen. It reports only one result, even if the bank shows more pages. */
export const CreditCardOTPModal = ({
  bankProviderURL,
  show,
  onSuccessCreditCardOTP,
  onFailedCreditCardOTP,
}: CreditCardOTPModalProps) => {
  const styles = useStyles();
  const [isPage, setPage] = useState<boolean>();
  const [hasFailed, setFailed] = useState(false);
  const hasEnded = useRef(false);

  const end = (tell?: () => void) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    tell?.();
  };

  const read = useEffectEvent((answer: unknown) => {
    setPage(answer === undefined);
    if (answer === undefined) return;
    Toast({ message: String(Object(answer).message || appStrings.SOMETHING_WENT_WRONG) });
    end(onFailedCreditCardOTP);
  });
  // If the bank refuses the payment, `bankProviderURL` returns data with an error message, and not a page. So check
  // this first, and open the web view only for a page.
  useEffect(() => {
    let isOpen = true;
    fetchData(bankProviderURL).then((answer) => isOpen && read(answer));
    return () => {
      isOpen = false;
    };
  }, []);

  const watch = (address: string) => {
    const { status } = getCardOTPUrlParams(address);
    if (isCreditCardOTPSuccess(status)) end(onSuccessCreditCardOTP);
    else if (isCreditCardOTPFailed(status)) end(onFailedCreditCardOTP);
  };

  if (!show) return null;
  const loader = <ZTLoader />;
  return (
    <View style={styles.panel}>
      {isPage === undefined && loader}
      {isPage && hasFailed && <ScreenLoadFailed onTryAgain={() => setFailed(false)} />}
      {isPage && !hasFailed && (
        <WebView
          address={bankProviderURL}
          isPrivate
          loader={loader}
          onChange={({ url, loading }) => loading || watch(url)}
          onLoadFailed={() => setFailed(true)}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  panel: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: theme.backgroundColor },
}));
