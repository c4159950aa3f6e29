import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface HeaderItemProps {
  onPress: () => void;
  title: string;
  testId?: string;
}

/** A button in the header of the customer book. It opens the credit book. */
export const HeaderItem = ({ onPress, title, testId = '' }: HeaderItemProps) => {
  const styles = useStyles();
  return (
    <ZTButton
      label={title}
      onPress={onPress}
      iconComponent={<FAIcon icon="ticket" size={18} color={styles.icon.color} />}
      buttonStyles={styles.pill}
      textStyles={styles.label}
      buttonTestID={testId}
    />
  );
};

const useStyles = createStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: theme.highlight,
  },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  icon: { color: theme.textPrimary },
}));
