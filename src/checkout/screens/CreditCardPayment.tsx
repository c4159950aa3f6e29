import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { click_button, view_popup } from '@/analytics/events/popups';
import { cardTexts as texts } from '@/checkout/cardTexts';
import { CreditCardInfoContainer } from '@/checkout/components/card/CreditCardInfoContainer';
import { CvvInfoModal } from '@/checkout/components/card/CvvInfoModal';
import { cardPage } from '@/checkout/components/card/cardPage';
import { useCardPage } from '@/checkout/components/card/useCardPage';
import { useLeaveWithoutPayee } from '@/checkout/components/useLeaveWithoutPayee';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { WebView } from '@/platform/views/webView';
import type { WebViewHandle } from '@/platform/views/webViewTypes';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.PayWithCreditCard;
/**
 * The card form is part of the app, but it opens under the payment service's URL. Only then can it send the card's data
 * to that service.
 */
const formAddress = envConfig.PAYMENTS_API_BASE_URL;

/** The screen where the owner enters a card for the current order. */
const CreditCardPayment = ({ route, navigation }: ScreenProps<'CreditCardPayment'>) => {
  const theme = useTheme();
  const html = useMemo(() => cardPage(theme), [theme]);
  const view = useRef<WebViewHandle>(null);
  const [isFormShown, setFormShown] = useState(true);
  const [tries, setTries] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const [areQuestionsShown, setQuestionsShown] = useState(false);
  const [isCvvShown, setCvvShown] = useState(false);
  const { isBusy, onMessage, losePage } = useCardPage({
    view,
    navigation,
    isFormShown,
    onAskForCvv: () => setCvvShown(true),
  });

  useLeaveWithoutPayee(navigation);

  const openForm = () => {
    setFailed(false);
    setFormShown(true);
    setTries((before) => before + 1);
  };
  const chooseAnotherWay = () => navigation.navigate('PaymentDetails');
  const onPressBack = () => {
    if (!isFormShown && !hasFailed) return openForm();
    if (route.params?.from === 'OrderStatus') chooseAnotherWay();
    else navigation.goBack();
  };

  const onPressCreditCardInfo = () => {
    const current_screen_name = screenName;
    click_button({ parameters: { current_screen_name, button_name: ButtonNames.CREDIT_CARD_FAQs } });
    view_popup({ parameters: { current_screen_name, pop_up_name: popUpNames.CREDIT_CARD_FAQs } });
    setQuestionsShown(true);
  };

  return (
    <SimpleTemplate
      headerTitle={texts.PAY_BY_CARD}
      screenName={screenName}
      showCartButton={false}
      isGoBackAllowed={false}
      onPressBack={onPressBack}
      showCustomButton={isFormShown}
      customButtonProps={{ iconName: iconNames.CIRCLE_INFO, text: appStrings.HELP, onPress: onPressCreditCardInfo }}
    >
      {hasFailed ? (
        <View style={styles.failed}>
          <LoadFailed text={texts.PAGE_NOT_LOADED} onTryAgain={openForm} />
          <LargeButton isPlain label={texts.PAY_ANOTHER_WAY} onPress={chooseAnotherWay} />
        </View>
      ) : (
        <WebView
          key={tries}
          ref={view}
          address={formAddress}
          html={html}
          isPrivate
          loader={<ZTLoader />}
          hears={[formAddress]}
          onMessage={onMessage}
          onChange={({ url }) => setFormShown(url === formAddress || !url.startsWith('http'))}
          onLoadFailed={() => {
            losePage();
            setFailed(true);
          }}
        />
      )}
      <LoadingModal show={isBusy} message={texts.CHECKING_CARD} />
      <CreditCardInfoContainer open={areQuestionsShown} setOpen={setQuestionsShown} />
      <CvvInfoModal open={isCvvShown} setOpen={setCvvShown} />
    </SimpleTemplate>
  );
};

export default CreditCardPayment;

const styles = { failed: { flex: 1, justifyContent: 'center', paddingHorizontal: 14 } } as const;
