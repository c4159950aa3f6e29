import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_1ws_component } from '@/analytics/events/browsing';
import { click_button } from '@/analytics/events/popups';
import { states } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { toNumber } from '@/core/values/numbers';
import { useRetryWithConnection } from '@/services/requests/useRetryWithConnection';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { NotQualifiedModal } from '@/ui/modals/NotQualifiedModal';
import { QRPHOnboarding } from '@/wallet/qrPh/components/QRPHOnboarding';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { qrPhTestIds } from '@/wallet/qrPh/testIds';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { useQrPhStatus } from '@/wallet/requests/useQrPhStatus';
import { QRPH_INFO_PAGE_URL } from '@/wallet/rules/walletLinks';
import { sectionTexts } from '@/wallet/sectionTexts';
import { qrphDataSlice } from '@/wallet/state/qrphDataSlice';

const { BASE, GET_FREE_BUTTON } = qrPhTestIds.onboarding;

/** Explains the store's own QR code, and lets the owner ask for one. If the store already has one, it opens. */
const QRPaymentsOnboarding = ({ route: { params }, navigation }: ScreenProps<'QRPaymentsOnboarding'>) => {
  const { showCtaButton = true, shouldFetchStatus = true, showCashoutQRPhModal = false, fromDeeplink = false } = params;
  const { qrId, qrStatus, hasStatusFailed } = useSelector(qrphDataSlice.selectors.all);
  // A store can have a status but no code. The screen that finds this out sets `shouldFetchStatus` to false.
  const hasCode = Boolean(qrId || (shouldFetchStatus && qrStatus));
  const state = hasCode ? states.COINS_WITH_QR : states.COINS_NO_QR;
  const screenName = fromDeeplink ? screenNames.BrivoQRPHEduc : screenNames.AcceptQRPayments.QRPaymentsOnboarding;
  const current_screen_name = screenName;

  // An owner who came by a link wants to read the explanation. So the first check of the status must not open the QR
  // code.
  const [isRead, setRead] = useState(!fromDeeplink);
  const [isExplained, setExplained] = useState(
    () => !showCashoutQRPhModal || keyValueStore.getBoolean(storageKeys.QRPH_CASHOUT_ONBOARDING) === true,
  );
  const isAskedAtOnce = shouldFetchStatus && isExplained;
  const { loading, setLoading, getQRStatus, requestQrPhCode } = useQrPhStatus({
    shouldNavigate: isRead && isExplained,
    loadingDefaultValue: isAskedAtOnce,
    navigation,
  });
  // Without the button, the owner can only read the explanation. The status isn't needed then.
  const isStatusMissing = hasStatusFailed && showCtaButton;
  useRetryWithConnection(() => isStatusMissing && getQRStatus());
  useEffect(() => {
    if (isAskedAtOnce) getQRStatus();
  }, [isAskedAtOnce]);
  useEffect(() => {
    setRead(true);
    if (fromDeeplink) view_1ws_component({ parameters: { state } });
  }, []);

  const [isRefused, setRefused] = useState(false);
  const report = (button_name: string, more?: object) =>
    click_button({ parameters: { button_name, current_screen_name, ...more } });
  const press = () => {
    if (hasCode) {
      getQRStatus();
      return report(ButtonNames.BRIVO_QRPH_CTA, { state });
    }
    report(texts.GET_FREE_CODE);
    if (toNumber(keyValueStore.get(storageKeys.IS_TELCO_ENABLED))) {
      keyValueStore.set(storageKeys.QRPH_ONBOARDING, true);
      return requestQrPhCode();
    }
    setRefused(true);
    report(ButtonNames.BRIVO_QRPH_CTA, { state });
  };
  const close = () => setRefused(false);
  return (
    <QrPhFrame screenName={screenName} headerTitle={sectionTexts.QRPH} testID={BASE} hasHelp={false}>
      {!loading.status && isStatusMissing && (
        <View style={styles.failed}>
          <LoadFailed text={texts.STATUS_NOT_LOADED} onTryAgain={getQRStatus} />
        </View>
      )}
      {!loading.status && !isStatusMissing && (
        <>
          <QRPHOnboarding
            screenName={screenName}
            showCashoutQRPhModal={showCashoutQRPhModal}
            onExplained={() => setExplained(true)}
          />
          {showCtaButton && (
            <ScreenFoot>
              <LargeButton
                label={hasCode ? texts.USE_MY_CODE : texts.GET_FREE_CODE}
                onPress={press}
                buttonTestID={BASE + GET_FREE_BUTTON}
              />
            </ScreenFoot>
          )}
        </>
      )}
      <LoadingModal
        show={loading.status}
        message={loading.message}
        onCloseModal={() => setLoading({ status: false, message: '' })}
        testID={BASE}
      />
      <NotQualifiedModal
        isVisible={isRefused}
        message={texts.NOT_QUALIFIED}
        popupName={screenNames.AcceptQRPayments.QRPHNotQualified}
        screenName={screenName}
        handlePrimaryButton={() => {
          close();
          navigation.navigate('OpenHyperLinkInApp', { urlToNavigate: QRPH_INFO_PAGE_URL, showHeader: true });
        }}
        handleSecondaryButton={close}
      />
    </QrPhFrame>
  );
};

export default QRPaymentsOnboarding;

const styles = { failed: { paddingHorizontal: 14 } } as const;
