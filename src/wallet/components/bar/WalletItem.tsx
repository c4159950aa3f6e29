import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { FAIcon } from '@/ui/icons/FAIcon';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface WalletItemProps {
  logo?: ReactNode;
  label: string;
  amount?: number;
  /** A text that is shown instead of the amount. */
  subLabel?: string;
  /** True if there is a bill to pay. */
  unPaid?: boolean;
  loading?: boolean;
  /** `first` is the first of several cells, and `alone` is the only cell. */
  place?: 'alone' | 'first' | 'next';
  onPress: () => void;
  id: string;
}

/** One cell of the wallet bar. */
export const WalletItem = ({
  logo,
  label,
  amount,
  subLabel,
  unPaid = false,
  loading = false,
  place = 'next',
  onPress,
  id,
}: WalletItemProps) => {
  const styles = useStyles();
  const { borderTertiary } = useTheme();
  const value = () => {
    if (loading) return <SkeletonLoader width={90} baseColor={borderTertiary} />;
    if (subLabel === undefined) {
      return <DisplayAmount amount={amount ?? 0} intStyle={styles.amount} centStyle={styles.centavos} />;
    }
    return (
      <Text style={[styles.words, unPaid && styles.unPaid]} numberOfLines={1}>
        {subLabel}
      </Text>
    );
  };
  return (
    <TouchableOpacity
      style={[styles.cell, styles[place]]}
      onPress={onPress}
      hitSlop={{ top: 10, bottom: 10 }}
      accessibilityRole="button"
      {...getID(id)}
    >
      <View style={styles.heading}>
        {logo}
        <Text style={styles.label} numberOfLines={2} maxFontSizeMultiplier={1.3}>
          {label}
        </Text>
      </View>
      <View style={[styles.value, place === 'alone' && styles.atEnd]}>{value()}</View>
      {place === 'alone' && <FAIcon icon={iconNames.RIGHT_ARROW} size={14} color={styles.label.color} />}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  cell: { flex: 1, minWidth: 0, justifyContent: 'space-between', paddingHorizontal: 12 },
  alone: { ...Containers.rowBetweenCenter, gap: 8, minHeight: 28 },
  first: {},
  next: { borderLeftWidth: 1, borderColor: theme.borderPrimary },
  heading: { ...Containers.rowStartCenter, flexShrink: 1, gap: 6 },
  label: { ...Typography.regularText, flexShrink: 1, fontSize: 12, lineHeight: 18, color: theme.textMid },
  value: { minHeight: 26, justifyContent: 'center' },
  atEnd: { marginLeft: 'auto' },
  amount: { ...Typography.boldText, fontSize: 17, lineHeight: 26, color: theme.textHigh },
  centavos: { fontSize: 12 },
  words: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
  unPaid: { color: theme.warningText },
}));
