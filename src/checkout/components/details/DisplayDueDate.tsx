import { Text, View } from 'react-native';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { CreditService } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface DisplayDueDateProps {
  selectedCreditOption: Partial<CreditService>;
  hasMultipleOptions?: boolean;
  handleSelectDatesSheet?: () => void;
}

/** The date on which the owner has to pay back a purchase on credit. */
export const DisplayDueDate = ({
  selectedCreditOption: { expected_billing_date: date, description },
  hasMultipleOptions = false,
  handleSelectDatesSheet,
}: DisplayDueDateProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        {date ? (
          <Text style={styles.date}>{`${appStrings.DUE_ON} ${formatDate(date, dateFormats.mmmDDyyyyddd)}`}</Text>
        ) : null}
        {description ? <Text style={styles.description}>{description}</Text> : null}
      </View>
      {hasMultipleOptions && (
        <TouchableOpacity
          style={styles.change}
          onPress={handleSelectDatesSheet}
          hitSlop={12}
          accessibilityRole="button"
          {...getID(`${ButtonNames.CHANGE}-btn`)}
        >
          <Text style={styles.changeText}>{texts.CHANGE}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.changeText.color} />
        </TouchableOpacity>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  words: { flex: 1 },
  date: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  change: { ...Containers.rowStartCenter, gap: 4 },
  changeText: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
}));
