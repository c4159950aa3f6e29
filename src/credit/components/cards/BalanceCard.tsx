import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface BalanceCardProps {
  icon: ReactNode;
  label: string;
  isLabelPale?: boolean;
  /** A small icon beside the label. It shows what a press does. */
  sign?: ReactNode;
  isLoading: boolean;
  amount?: number;
  /** Shown if there is no amount. */
  children: ReactNode;
  onPress: () => void;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A small card that shows how many coins, or how much credit, the owner can spend. */
export const BalanceCard = ({
  icon,
  label,
  isLabelPale = false,
  sign,
  isLoading,
  amount,
  children,
  onPress,
  containerStyles,
}: BalanceCardProps) => {
  const styles = useStyles();
  const { borderTertiary } = useTheme();
  const value = () => {
    if (isLoading)
      return <SkeletonLoader width={90} baseColor={borderTertiary} customContainerStyles={styles.loader} />;
    if (amount === undefined) return <View style={styles.row}>{children}</View>;
    return <DisplayAmount amount={amount} intStyle={styles.amount} centStyle={styles.centavos} />;
  };
  return (
    <TouchableOpacity style={[styles.card, containerStyles]} onPress={onPress} accessibilityRole="button">
      <View style={styles.row}>
        {icon}
        <Text style={[styles.label, isLabelPale && styles.pale]} numberOfLines={1} maxFontSizeMultiplier={1.3}>
          {label}
        </Text>
        {sign}
      </View>
      <View style={styles.value}>{value()}</View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), padding: 12, backgroundColor: theme.surface },
  row: { ...Containers.rowStartCenter, gap: 6 },
  label: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 20, color: theme.textMid },
  pale: { color: theme.textDisabledNew },
  value: { minHeight: 26, marginTop: 4, justifyContent: 'center' },
  loader: { height: 18 },
  amount: { ...Typography.boldText, fontSize: 17, lineHeight: 26, color: theme.textHigh },
  centavos: { fontSize: 12 },
}));
