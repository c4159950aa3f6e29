import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import type { ScreenProps } from '@/core/feature';
import { useSingleEnd } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { formTexts as texts } from '@/eservices/formTexts';
import { decodeBill } from '@/eservices/requests/decodeBill';
import { CodeReader } from '@/scanner/components/reader/CodeReader';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

/** Scans the code on a customer's bill, to fill in the form. */
const BillBarcodeScanner = ({ route: { params }, navigation }: ScreenProps<'BillBarcodeScanner'>) => {
  const styles = useStyles();
  const { setBarcode, billerID, shouldCallApi, showErrorData } = params;
  const isTaken = useRef(false);
  const [isChecking, setChecking] = useState(false);

  const endOnce = useSingleEnd();
  /**
   * Closes the scanner, and then runs `tell`, which gives the result to the form. If another screen is open over the
   * scanner, this waits until the owner comes back.
   */
  const leave = (tell: () => void) =>
    endOnce(() => {
      navigation.goBack();
      tell();
    });
  const read = async (code: string) => {
    if (isTaken.current) return;
    isTaken.current = true;
    if (!shouldCallApi) return leave(() => setBarcode?.(code));
    setChecking(true);
    await decodeBill({ billerID, code }).then(
      (decoded) => leave(() => setBarcode?.(decoded)),
      ({ message }: RequestFailure) => leave(() => showErrorData?.({ title: envConfig.DEFAULT_ERROR_TITLE, message })),
    );
  };
  return (
    <SimpleTemplate headerTitle={texts.SCAN_BILL} showCartButton={false}>
      <CodeReader
        onCodeRead={read}
        isChecking={isChecking}
        footer={
          <View style={styles.foot}>
            <Text style={styles.words}>{texts.WHERE_THE_CODE_IS}</Text>
          </View>
        }
      />
    </SimpleTemplate>
  );
};

export default BillBarcodeScanner;

const useStyles = createStyles((theme) => ({
  foot: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: 24 },
  words: { ...Typography.regularText, fontSize: 13, lineHeight: 20, textAlign: 'center', color: theme.textMid },
}));
