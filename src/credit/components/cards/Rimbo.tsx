import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { CashLoanConfiguration } from '@/contract/records/credit';
import { getFormattedPesos } from '@/core/values/money';
import { cardTexts as texts } from '@/credit/cardTexts';
import { shortAmount } from '@/credit/rules/cashLoan';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardRow } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface RimboProps {
  cashLoanInfo?: CashLoanConfiguration;
  onPress?: () => void;
  renderTag?: (text: string) => ReactNode;
  showTag?: boolean;
  title?: string;
  imageSize?: number;
  containerStyles?: StyleProp<ViewStyle>;
  textContainerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** The card for the cash loan. */
export const Rimbo = ({
  cashLoanInfo,
  onPress,
  renderTag,
  showTag = false,
  title,
  imageSize = 44,
  containerStyles,
  textContainerStyles,
  textStyles,
}: RimboProps) => {
  const styles = useStyles();
  const { textPrimary } = useTheme();
  const amount = cashLoanInfo?.max_amount;
  return (
    <TouchableOpacity
      style={[styles.card, containerStyles]}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={onPress}
    >
      <View style={[styles.picture, { width: imageSize, height: imageSize }]}>
        <Text style={[styles.letter, { fontSize: imageSize / 2, lineHeight: imageSize }]} aria-hidden>
          R
        </Text>
      </View>
      <View style={[styles.words, textContainerStyles]}>
        <Text style={[styles.text, textStyles]}>
          {title || `${texts.OR_GET_CASH_UP_TO(getFormattedPesos(amount, false))}!`}
        </Text>
      </View>
      {showTag && renderTag?.(texts.UP_TO_LIMIT_RIMBO(shortAmount(amount)))}
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={textPrimary} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardRow(theme), padding: 8 },
  picture: { ...Containers.columnCenterCenter, flexShrink: 0, borderRadius: 8, backgroundColor: '#5B2A86' },
  letter: { ...Typography.boldText, color: theme.colorBGTextHigh },
  words: { flex: 1 },
  text: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
}));
