import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { CrpRuleProgress, VoucherRecord } from '@/contract/records/voucher';
import { CRPRulesOperator } from '@/core/appTexts/rewards';
import { redirect } from '@/core/links';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { getRuleText } from '@/vouchers/rules/texts/progress';
import { texts } from '@/vouchers/texts';

const CustomProgressBar = ({ progressPercentage = 30 }: { progressPercentage?: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.track}>
      <View style={[styles.way, { width: `${Math.min(100, progressPercentage)}%` }]} />
    </View>
  );
};

interface CRPRuleItemProps {
  rule: CrpRuleProgress;
  /** True if another rule follows. A word between the two rules then shows whether the cart must meet both. */
  showRulesOperator?: boolean;
  voucher: VoucherRecord;
}

/** One rule of a promotion. It shows what the owner must order, and how much of it is in the cart. */
export const CRPRuleItem = ({ rule, showRulesOperator = false, voucher }: CRPRuleItemProps) => {
  const styles = useStyles();
  const { progress = 0, rule_description, rule_redirection_link: link, rules_operator } = rule;
  const isMet = progress >= 100;
  return (
    <View>
      <View style={styles.card}>
        <View style={styles.row}>
          <ZTImage source={{ uri: voucher.voucher_image }} customStyles={styles.picture} />
          <Text style={styles.description}>{rule_description}</Text>
        </View>
        <View style={styles.line} />
        {isMet ? (
          <View style={[styles.row, styles.centred]}>
            <FAIcon icon={iconNames.CHECK_CIRCLE} size={16} color={styles.met.color} />
            <Text style={[styles.label, styles.met]}>{texts.COMPLETED}</Text>
          </View>
        ) : (
          <View style={styles.row}>
            <View style={styles.missing}>
              <View style={styles.row}>
                <FAIcon icon={iconNames.CART_PLUS} size={16} color={styles.note.color} />
                <Text style={styles.note}>{getRuleText(rule)}</Text>
              </View>
              <CustomProgressBar progressPercentage={progress} />
            </View>
            <ZTButton
              label={texts.ORDER_MORE}
              onPress={() => redirect({ redirect_to: link })}
              isVisible={Boolean(link)}
              hitSlop={12}
              textStyles={[styles.label, styles.link]}
            />
          </View>
        )}
      </View>
      {showRulesOperator && (
        <Text style={styles.operator}>{CRPRulesOperator[rules_operator ?? '']?.toLowerCase()}</Text>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { gap: 10, padding: 12, borderWidth: 1, borderColor: theme.borderPrimary, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  centred: { justifyContent: 'center' },
  picture: { width: 44, height: 44, borderRadius: 8 },
  description: { ...Typography.titleText, flex: 1, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  line: { height: 0, borderTopWidth: 1, borderStyle: 'dashed', borderColor: theme.borderPrimary },
  missing: { flex: 1, gap: 6 },
  note: { ...Typography.semiBoldText, ...TextSize.note, flexShrink: 1, color: theme.warningText },
  label: { ...Typography.boldText, ...TextSize.row },
  met: { color: theme.accentText },
  link: { color: theme.textPrimary },
  operator: {
    ...Typography.regularText,
    ...TextSize.row,
    paddingVertical: 6,
    textAlign: 'center',
    color: theme.textMid,
  },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: theme.borderPrimary },
  way: { height: 4, borderRadius: 2, backgroundColor: theme.accentBase },
}));
