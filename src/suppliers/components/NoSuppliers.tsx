import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { getShortPesos } from '@/core/values/money';
import { paySuppliersTestIds } from '@/suppliers/testIds';
import { supplierTexts as texts } from '@/suppliers/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface NoSuppliersProps {
  /** The most cash that the store can borrow now. Undefined if it can't borrow cash. */
  cashLimit?: number;
  onGetCash: () => void;
}

/** Shown if no supplier is found. It offers cash, so that the owner can pay a supplier who isn't listed. */
export const NoSuppliers = ({ cashLimit, onGetCash }: NoSuppliersProps) => {
  const styles = useStyles();
  const hasCash = cashLimit !== undefined;
  return (
    <View style={styles.block}>
      <ZTIcons icon={illustrationNames.NO_RESULT} />
      <Text style={styles.title}>
        {hasCash ? texts.CANT_FIND_SUPPLIER : texts.NO_AVAILABLE_SUPPLIERS_OR_DISTRIBUTORS}
      </Text>
      <Text style={styles.text}>{hasCash ? texts.PAY_WITH_CASH : texts.CHECK_BACK_SOON_TOVRANI}</Text>
      {hasCash && (
        <LargeButton
          label={`${texts.GET_CASH_UPTO}${getShortPesos(cashLimit)}!`}
          onPress={onGetCash}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.onButton.color} />}
          buttonStyles={styles.button}
          buttonTestID={paySuppliersTestIds.GET_CASH}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { alignItems: 'center', paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.title, marginTop: 20, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  button: { alignSelf: 'stretch', marginTop: 16 },
  onButton: { color: theme.colorBGTextHigh },
}));
