import { useRef, useState } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { QRTypes } from '@/contract/scanner';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { EnterCodeBottomSheet } from '@/scanner/components/EnterCodeBottomSheet';
import { CodeReader } from '@/scanner/components/reader/CodeReader';
import { ScannerFooter } from '@/scanner/components/reader/ScannerFooter';
import { reportFooter, reportHelp, reportPromoEntry, reportSuppliers } from '@/scanner/components/reader/scannerEvents';
import { useScanner } from '@/scanner/components/reader/useScanner';
import { WhatCanBeScanned } from '@/scanner/components/reader/WhatCanBeScanned';
import { ScanQRCodeCarousel } from '@/scanner/components/ScanQRCodeCarousel';
import { ScanToPayErrorModal } from '@/scanner/components/suppliers/ScanToPayErrorModal';
import { explainCredit } from '@/scanner/components/suppliers/ScanToPayHeader';
import { codeTypes, getBottomSheetProps, getScreenParams } from '@/scanner/rules/scanQRConstants';
import { scannerTestIds } from '@/scanner/testIds';
import { useBackPress } from '@/ui/hooks/useBackHandler';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef, triggerBottomSheetViewState } from '@/ui/overlays/bottomSheetHelpers';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.ScanQRCode.ScanQRCode;

/** Scans the codes of suppliers, agents, bills, riders and promos, and opens the screen for each. */
const ScanQRCode = (props: ScreenProps<'ScanQRCode'>) => {
  const { navigation } = props;
  const scanner = useScanner(props);
  const { qrUseCase, isChecking, refusal, entry } = scanner;
  const { headerTitle, footer } = getScreenParams(qrUseCase);
  const kinds = useRef<BottomSheet>(null);
  const [isTutorialOpen, setTutorialOpen] = useState(false);

  // If a code is being checked, the back button first stops the check.
  useBackPress(() => {
    if (isChecking) scanner.stopChecking();
    return isChecking;
  });

  const openKinds = () => triggerBottomSheetViewState(() => showBottomSheetByRef(kinds));
  const enterSupplierCode = () => scanner.openEntry(getBottomSheetProps(codeTypes.SCAN_TO_PAY));

  const onPressFooter = () => {
    reportFooter(footer?.eventBtnText ?? '');
    if (qrUseCase === QRTypes.SCAN_TO_PAY) enterSupplierCode();
    else if (qrUseCase === QRTypes.LEDRA_OUTBOUND) openSuppliers();
    else openKinds();
  };

  /** Closes the scanner first, because the list of suppliers may already be open behind it. */
  const openSuppliers = () => {
    navigation.goBack();
    navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });
  };

  const onPressFAQIcon = () => {
    reportHelp();
    if (qrUseCase === QRTypes.SCAN_TO_PAY) explainCredit();
    else if (qrUseCase === QRTypes.QRPH_VALIDATION) {
      navigation.navigate('OpenHyperLinkInApp', { urlToNavigate: envConfig.HELP_DESK_URL, showHeader: true });
    } else setTutorialOpen(true);
  };

  const onPressEnterSupplierCode = (id: string) => {
    if (id === codeTypes.SCAN_TO_PAY) {
      reportSuppliers();
      return openSuppliers();
    }
    scanner.openEntry(getBottomSheetProps(id));
    if (id === codeTypes.PROMO_SCAN) reportPromoEntry();
  };

  const onEnterCodeSheetClosed = () => {
    scanner.closeEntry();
    if (!qrUseCase) openKinds();
  };

  return (
    <SimpleTemplate
      screenName={screenName}
      headerTitle={headerTitle}
      showCartButton={false}
      showCustomButton
      customButtonProps={{ iconName: iconNames.CIRCLE_QUESTION, text: appStrings.HELP, onPress: onPressFAQIcon }}
    >
      <CodeReader
        onCodeRead={(code) => !isTutorialOpen && scanner.onCodeRead(code)}
        isChecking={isChecking && !entry}
        onEnterCode={qrUseCase === QRTypes.SCAN_TO_PAY ? enterSupplierCode : undefined}
        footer={footer && <ScannerFooter footer={footer} onPress={onPressFooter} />}
      />
      {refusal && (
        <ScanToPayErrorModal
          {...refusal}
          showSecondaryButton={false}
          handlePrimaryButton={scanner.onTryAgain}
          handleSecondaryButton={scanner.onTryAgain}
          testID={scannerTestIds.ERROR_MODAL}
        />
      )}
      <EnterCodeBottomSheet
        entry={entry}
        isError={scanner.isError}
        isLoading={isChecking}
        handlePrimaryButton={scanner.onCodeTyped}
        onPressClose={onEnterCodeSheetClosed}
      />
      <WhatCanBeScanned sheetRef={kinds} onClickEnterSupplier={onPressEnterSupplierCode} />
      <ScanQRCodeCarousel showCarouselModal={isTutorialOpen} onCloseModal={() => setTutorialOpen(false)} />
    </SimpleTemplate>
  );
};

export default ScanQRCode;
