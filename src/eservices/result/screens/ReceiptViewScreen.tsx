import { useState } from 'react';
import { View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { WebView } from '@/platform/views/webView';
import { ZTHeader } from '@/ui/header/ZTHeader';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';

/** Shows the web page with the receipt of a sale. */
const ReceiptViewScreen = ({ route: { params }, navigation }: ScreenProps<'ReceiptViewScreen'>) => {
  const { receiptUrl = '', statusInfo, showStatusDialog, screenName = '', navigateBack = false } = params;
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('shown');
  const [attempt, setAttempt] = useState(0);

  const onPressBack = () => {
    showStatusDialog?.(statusInfo, receiptUrl, true);
    // If a separate screen has loaded the receipt, close that screen too.
    navigation.pop(navigateBack ? 1 : 2);
  };
  useBackHandler({ onPressBack });
  return (
    <OrderTemplate showHeader={false} screenName={screenName} current_screen_category={screenName}>
      <ZTHeader
        text={texts.RECEIPT}
        onLeftIconPress={onPressBack}
        isGoBackAllowed={false}
        customRightComponent={() => <View style={styles.right} />}
      />
      {state === 'failed' ? (
        <LoadFailed
          text={texts.NO_RECEIPT}
          onTryAgain={() => {
            setState('shown');
            setAttempt(attempt + 1);
          }}
        />
      ) : (
        <View style={styles.page}>
          <WebView
            key={attempt}
            address={receiptUrl}
            onLoadStart={() => setState('loading')}
            onLoad={() => setState('shown')}
            onLoadFailed={() => setState('failed')}
            style={styles.page}
          />
        </View>
      )}
      <LoadingModal show={state === 'loading'} message={appStrings.GETTING_RECEIPT} onCloseModal={onPressBack} />
    </OrderTemplate>
  );
};

export default ReceiptViewScreen;

const styles = { page: { flex: 1 }, right: { width: 44 } };
