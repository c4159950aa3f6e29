import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import { texts } from '@/rewards/club/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Highlighter } from '@/ui/components/Highlighter';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { openSuperDeals } from '@/vouchers/components/openSuperDeals';

/** A card about the vouchers that the store gets for giving promos. A press opens the list of vouchers. */
export const MiraboVouchers = () => {
  const styles = useStyles();
  return (
    <View>
      <Text style={styles.heading} accessibilityRole="header">
        {texts.REWARDS_SA_PAGBIBIGAY_NG_PROMO}
      </Text>
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        onPress={() => openSuperDeals(VOUCHER_TAB_KEYS.VUDARUR)}
        accessibilityRole="button"
        testID="mirabo-vouchers"
      >
        <View style={styles.left}>
          <Highlighter copy={texts.DISCOUNT_VOUCHERS_FOR_PROMOS} style={styles.text} />
        </View>
        <View style={styles.right}>
          <Text style={styles.action}>{texts.VIEW_ALL_VOUCHERS}</Text>
          <FAIcon icon={iconNames.ARROW_RIGHT} size={16} color={styles.action.color} />
        </View>
        <View style={[styles.notch, styles.atLeft]} />
        <View style={[styles.notch, styles.atRight]} />
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  card: {
    flexDirection: 'row',
    minHeight: 94,
    marginTop: 8,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: theme.borderSecondary1,
    backgroundColor: theme.surface,
  },
  left: { flex: 2, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 18 },
  text: { ...Typography.regularText, fontSize: 13, lineHeight: 20, textAlign: 'center', color: theme.textHigh },
  right: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingLeft: 8,
    paddingRight: 16,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: theme.primaryBG4Color,
  },
  action: { ...Typography.boldText, ...TextSize.row, textAlign: 'center', color: theme.textPrimary },
  // A notch in the card's border, as on a paper ticket.
  notch: {
    position: 'absolute',
    bottom: 34,
    width: 10,
    height: 16,
    borderWidth: 2,
    borderColor: theme.borderSecondary1,
    backgroundColor: theme.surface,
  },
  atLeft: { left: -2, borderLeftWidth: 0, borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  atRight: { right: -2, borderRightWidth: 0, borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
}));
