import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { walletTestIds } from '@/wallet/testIds';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface LinkBankHeaderProps {
  areBanksLinked: boolean;
  handleUnlink?: () => void;
  isPayment?: boolean;
}

/** The heading above linked accounts, with a button to unlink one. */
export const LinkBankHeader = ({ areBanksLinked, handleUnlink = () => {} }: LinkBankHeaderProps) => {
  const styles = useStyles();
  if (!areBanksLinked) return null;
  return (
    <View style={styles.header}>
      <View style={styles.words}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.LINKED_BANKS}
        </Text>
        <Text style={styles.content}>{texts.LINKED_BANKS_CONTENT}</Text>
      </View>
      <UnlinkButton onPress={handleUnlink} testID={walletTestIds.BANK_TOPUP.UNLINK_BUTTON} />
    </View>
  );
};

export const UnlinkButton = ({ onPress, testID }: { onPress: () => void; testID?: string }) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={styles.button}
      onPress={onPress}
      hitSlop={10}
      activeOpacity={0.8}
      accessibilityRole="button"
      {...getID(testID)}
    >
      <Text style={styles.label}>{texts.UNLINK}</Text>
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={13} color={styles.label.color} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  content: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 24 },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
}));
