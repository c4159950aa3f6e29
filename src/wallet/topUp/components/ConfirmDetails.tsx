import type { RefObject } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { currencySign } from '@/core/settings/currency';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { ConfirmSheetContent } from '@/ui/components/ConfirmSheetContent';
import { ZTBottomSheet } from '@/ui/components/ZTBottomSheet';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface ConfirmDetailsProps {
  sheetRef: RefObject<BottomSheet | null>;
  mobileNumber?: string;
  amount?: string;
  buttonCaptionText?: string;
  handleConfirmTopUp: () => void;
  handlePopUpClose: () => void;
  testIdPrefix?: string;
  /** Rows by their labels; the last one is the total. */
  paymentInfo?: Readonly<Record<string, string>>;
}

/** Shows what is about to be paid from a linked account. */
export const ConfirmDetails = ({
  sheetRef,
  mobileNumber = '',
  amount = '',
  buttonCaptionText,
  handleConfirmTopUp,
  handlePopUpClose,
  testIdPrefix = '',
  paymentInfo,
}: ConfirmDetailsProps) => {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const pesos = `${currencySign} ${amount}`;
  const rows = Object.entries(
    paymentInfo ?? { [texts.MOBILE_NUMBER]: mobileNumber, [texts.TOP_UP_AMOUNT]: pesos, [texts.TOTAL]: pesos },
  );
  const sheetHeight = Math.min(height, 250 + rows.length * 40 + (buttonCaptionText ? 40 : 0));
  const testID = `${testIdPrefix}-details`;
  return (
    <ZTBottomSheet
      ref={sheetRef}
      maxHeight={sheetHeight}
      hasDraggableIcon={false}
      showCloseButton={false}
      onBackgroundClose={handlePopUpClose}
    >
      <ConfirmSheetContent
        headerText={texts.CONFIRM_DETAILS}
        renderContent={() => (
          <View style={styles.rows}>
            {rows.map(([label, value], index) => {
              const isTotal = index === rows.length - 1;
              return (
                <View key={label} style={[styles.row, isTotal && styles.last]}>
                  <Text style={styles.label}>{label}</Text>
                  <Text style={[styles.value, isTotal && styles.total]} {...getID(`${testID}-${label}`)}>
                    {value}
                  </Text>
                </View>
              );
            })}
          </View>
        )}
        buttonCaptionText={buttonCaptionText}
        primaryButtonText={texts.CONFIRM_TOP_UP}
        onPrimaryButtonPress={handleConfirmTopUp}
        secondaryButtonText={texts.EDIT_AMOUNT}
        onSecondaryButtonPress={handlePopUpClose}
        showXMark
        onXMarkPress={handlePopUpClose}
        maxSnap={sheetHeight}
        confirmSheetId={testID}
      />
    </ZTBottomSheet>
  );
};

const text = { fontSize: 13, lineHeight: 18 } as const;

const useStyles = createStyles((theme) => ({
  rows: { alignSelf: 'stretch', paddingHorizontal: 14 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 10 },
  last: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  label: { ...Typography.regularText, ...text, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...text, flex: 1, textAlign: 'right', color: theme.textHigh },
  total: { ...Typography.boldText, fontSize: 17, lineHeight: 24, color: theme.accentText },
}));
