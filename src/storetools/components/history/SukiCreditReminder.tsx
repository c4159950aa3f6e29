import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { SukiCreditReminder as words } from '@/core/appTexts/customerBook';
import { customerTestIds } from '@/storetools/customerTestIds';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const { SUKI_UTANG_TRANSACTION_PREFIX, SEND_TEXT_BTN } = customerTestIds.SUKI_UTANG_TRANSACTION_SCREEN_TEST_ID;

/** A card that offers to remind a customer of the debt. */
export const SukiCreditReminder = ({ onPress }: { onPress: (text: string) => void }) => {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <Text style={styles.title}>{words.contentHeader}</Text>
        <Text style={styles.text}>{words.contentSubHeader}</Text>
        <ZTButton
          label={words.sendFreeText}
          onPress={() => onPress(words.onSendReminderPress)}
          iconComponent={<FAIcon icon={iconNames.MESSAGE_DOTS} size={18} color={styles.label.color} />}
          buttonStyles={styles.button}
          textStyles={styles.label}
          buttonTestID={SUKI_UTANG_TRANSACTION_PREFIX + SEND_TEXT_BTN}
        />
      </View>
      <View style={styles.picture}>
        <ZTIcons icon={illustrationNames.INTERACT_SUKI} width={116} height={84} />
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 14,
    paddingLeft: 12,
    paddingRight: 8,
    ...cardEdge(theme),
    backgroundColor: theme.sukiReminderBackgroundColor,
  },
  words: { flex: 1, paddingTop: 14 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, minHeight: 44 },
  label: { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1, color: theme.textPrimary },
  picture: { width: 84, height: 84, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
}));
