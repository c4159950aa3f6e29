import type { RefObject } from 'react';
import { Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { currencySign } from '@/core/settings/currency';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import { SummaryLine } from '@/ui/components/SummaryLine';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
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
  /** The rows. Their labels are the keys, and the last row is the total. */
  paymentInfo?: Readonly<Record<string, string>>;
}

/** Asks the owner to confirm a payment from a linked account, and shows its details. */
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
  const pesos = `${currencySign} ${amount}`;
  const rows = Object.entries(
    paymentInfo ?? {
      [appStrings.MOBILE_NUMBER]: mobileNumber,
      [texts.TOP_UP_AMOUNT]: pesos,
      [appStrings.TOTAL]: pesos,
    },
  );
  const testID = `${testIdPrefix}-details`;
  return (
    <FittingSheet sheetRef={sheetRef} title={texts.CONFIRM_DETAILS} onClose={handlePopUpClose} testID={testID}>
      <View>
        {rows.map(([label, value], index) => (
          <SummaryLine
            key={label}
            title={label}
            description={value}
            largeText={index === rows.length - 1}
            noLine={index !== rows.length - 2}
            testId={`${testID}-${label}`}
          />
        ))}
      </View>
      {buttonCaptionText ? <Text style={styles.caption}>{buttonCaptionText}</Text> : null}
      <LargeButton
        label={texts.CONFIRM_TOP_UP}
        onPress={handleConfirmTopUp}
        buttonTestID={`${testID}-${texts.CONFIRM_TOP_UP}`}
      />
      <LargeButton
        isPlain
        label={texts.EDIT_AMOUNT}
        onPress={handlePopUpClose}
        buttonTestID={`${testID}-${texts.EDIT_AMOUNT}`}
      />
    </FittingSheet>
  );
};

const useStyles = createStyles((theme) => ({
  caption: { ...Typography.regularText, ...TextSize.row, textAlign: 'center', color: theme.textMid },
}));
