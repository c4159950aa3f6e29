import { useRef } from 'react';
import { Text, View } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import type { ScreenProps } from '@/core/feature';
import { useScreenReturn } from '@/core/screenFocus';
import { CodeReader } from '@/scanner/components/reader/CodeReader';
import { Toast } from '@/ui/overlays/Toast';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

/** Reads the code that a rider shows. */
const TopUpQRScanner = ({ route, navigation }: ScreenProps<'TopUpQRScanner'>) => {
  const styles = useStyles();
  const hasRead = useRef(false);
  useScreenReturn(() => {
    hasRead.current = false;
  });
  const onCodeRead = (data: string) => {
    if (hasRead.current) return;
    hasRead.current = true;
    Toast({ message: UNPLANNED_TOPUP.QR_SUCCESSFULLY_SCANNED_MESSAGE, kind: 'good' });
    navigation.push('TopUpAmountInputNew', { data, rechargeType: route.params.rechargeType ?? {} });
  };
  return (
    <SimpleTemplate
      headerTitle={texts.CASH_FROM_RIDER}
      screenName={screenNames.UnplannedTopUp.TopUpQRScanningActivity}
      showCartButton={false}
    >
      <Text style={styles.text}>{texts.SCAN_ANG_QR_CODE_NG_SHIPPER}</Text>
      <View style={styles.camera}>
        <CodeReader onCodeRead={onCodeRead} isChecking={false} footer={null} />
      </View>
    </SimpleTemplate>
  );
};

export default TopUpQRScanner;

const useStyles = createStyles((theme) => ({
  text: { ...Typography.regularText, ...TextSize.lead, padding: 14, textAlign: 'center', color: theme.textHigh },
  camera: { flex: 1 },
}));
