import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useEffectEvent } from 'use-effect-event';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { QRApplicationStates } from '@/contract/qrPh';
import type { ScreenProps } from '@/core/feature';
import { useIsScreenFocused } from '@/core/screenFocus';
import { PageHeading } from '@/ui/components/PageHeading';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { getID } from '@/ui/testIds';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { qrPhTestIds } from '@/wallet/qrPh/testIds';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { useQrPhStatus } from '@/wallet/requests/useQrPhStatus';
import { qrphDataSlice } from '@/wallet/state/qrphDataSlice';

const { BASE, CONTAINER } = qrPhTestIds.pending;
const minute = 60_000;

/** Asks the service every minute whether the store's QR code is ready. If it is, the screen with the code opens. */
const QRPHPendingQr = ({ navigation }: ScreenProps<'QRPHPendingQr'>) => {
  const status = useSelector(qrphDataSlice.selectors.qrStatus);
  const isFocused = useIsScreenFocused();
  const { getQRStatus } = useQrPhStatus();
  const ask = useEffectEvent(getQRStatus);
  useEffect(() => {
    const timer = setInterval(() => ask(), minute);
    return () => clearInterval(timer);
  }, []);
  useEffect(() => {
    if (isFocused && status !== QRApplicationStates.PENDING) navigation.replace('QRPHCodeActivity', { status });
  }, [status, isFocused, navigation]);
  return (
    <QrPhFrame
      screenName={screenNames.AcceptQRPayments.QRPHPendingQr}
      iconName={iconNames.CLOSE}
      hasHelp={false}
      testID={BASE}
    >
      <View style={styles.page} {...getID(CONTAINER)}>
        <PageHeading
          picture={<ZTIcons icon={illustrationNames.PENDING} />}
          title={texts.PENDING_TITLE}
          text={texts.PENDING_TEXT}
        />
      </View>
    </QrPhFrame>
  );
};

export default QRPHPendingQr;

const styles = { page: { flex: 1, justifyContent: 'center', paddingHorizontal: 20, paddingBottom: 80 } } as const;
