import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { VoucherSource } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import type { CrpRuleProgress, VoucherRecord } from '@/contract/records/voucher';
import { CRPRulesOperator } from '@/core/appTexts/rewards';
import { isCRPVoucher } from '@/goods/rules/deals/kinds';
import { ProgressBar, type ProgressBarProps } from '@/rewards/components/ProgressBar';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { getRegularVoucherProgressTargetText, getRuleText } from '@/vouchers/rules/texts/progress';
import { texts } from '@/vouchers/texts';

/** The progress bar of one rule, for vouchers with several rules. The text on the bar says what is missing. */
const RuleProgressView = ({ rule }: { rule: CrpRuleProgress }) => {
  const styles = useStyles();
  const { progress = 0 } = rule;
  return (
    <View style={styles.rule}>
      <View style={[styles.reached, { width: `${Math.min(100, progress)}%` }]} />
      <Text style={styles.ruleText} numberOfLines={1}>
        {progress >= 100 ? texts.COMPLETED : getRuleText(rule)}
      </Text>
    </View>
  );
};

/** The bars of a voucher's first two rules. They are one below the other in the cart, and side by side elsewhere. */
const TwoRules = ({ rules, isStacked }: { rules: readonly CrpRuleProgress[]; isStacked: boolean }) => {
  const styles = useStyles();
  const [first = {}, second = {}] = rules;
  return (
    <View style={isStacked ? styles.column : styles.row}>
      <RuleProgressView rule={first} />
      {!isStacked && <Text style={styles.operator}>{CRPRulesOperator[first.rules_operator ?? '']}</Text>}
      <RuleProgressView rule={second} />
    </View>
  );
};

interface VoucherProgressBarProps
  extends Pick<
    ProgressBarProps,
    | 'source'
    | 'progressBarWidth'
    | 'renderTopComponent'
    | 'progressBackgroundColor'
    | 'progressContainerColor'
    | 'renderProgressIcon'
  > {
  voucher: VoucherRecord;
  /** The product that decides the progress, if the voucher is for products. */
  selectedProduct?: ProductRecord;
  barContainerStyle?: StyleProp<ViewStyle>;
  showRemainingText?: boolean;
  renderGoalComponent?: () => ReactNode;
  /** The colour of a full bar. */
  progressContainerSucessColor?: ColorValue;
}

/** Shows how far the store is from earning a voucher. */
export const VoucherProgressBar = ({
  voucher,
  selectedProduct,
  source = VoucherSource.HOME,
  barContainerStyle,
  showRemainingText = true,
  progressContainerColor,
  progressContainerSucessColor,
  progressBackgroundColor,
  ...bar
}: VoucherProgressBarProps) => {
  const styles = useStyles();
  const { crpRules = [] } = voucher;
  if (crpRules.length > 1) return <TwoRules rules={crpRules} isStacked={source === VoucherSource.CART} />;

  const [rule] = crpRules;
  const { target, progressPercentage } =
    isCRPVoucher(voucher) && rule
      ? { target: getRuleText(rule), progressPercentage: rule.progress ?? 0 }
      : getRegularVoucherProgressTargetText({ voucher, selectedProduct });
  const isReached = progressPercentage >= 100 && progressContainerSucessColor !== undefined;
  return (
    <ProgressBar
      {...bar}
      source={source}
      progressPercentage={progressPercentage}
      remaining={target}
      showRemaining={showRemainingText}
      remainingStyle={styles.remaining}
      progressBarHeight={4}
      progressBackgroundColor={progressBackgroundColor ?? styles.track.backgroundColor}
      progressContainerColor={isReached ? progressContainerSucessColor : (progressContainerColor ?? styles.way.color)}
      containerStyle={barContainerStyle}
    />
  );
};

const useStyles = createStyles((theme) => ({
  track: { backgroundColor: theme.borderPrimary },
  way: { color: theme.warningBase },
  remaining: { color: theme.textLow },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 6 },
  column: { gap: 4, marginTop: 6 },
  rule: {
    flex: 1,
    height: 20,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: theme.borderTertiary,
  },
  reached: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    backgroundColor: theme.ruleProgressBarColor,
  },
  ruleText: {
    ...Typography.semiBoldText,
    paddingHorizontal: 8,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: theme.textHigh,
  },
  operator: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));
