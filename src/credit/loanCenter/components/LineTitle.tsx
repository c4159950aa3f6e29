import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { type CreditLineLook, isUsingGenericIcon } from '@/credit/rules/creditStates';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import type { Palette } from '@/ui/theme/palette';

interface LineTitleProps {
  serviceTypeId: string;
  creditConfig: CreditLineLook;
  label?: string;
  size: number;
  style: StyleProp<TextStyle>;
}

/**
 * The colour for texts about a credit line. If the line's own colour is too dark for text, this gives a lighter one.
 */
export const wordsColor = (color: string | undefined, theme: Palette) => {
  if (color === theme.primaryBGColor) return theme.textPrimary;
  return color === theme.toolTipBGColor || color === theme.positiveDark ? theme.accentText : color;
};

/** A credit line's icon and name. */
export const LineTitle = ({
  serviceTypeId,
  creditConfig: { icon = '', color },
  label,
  size,
  style,
}: LineTitleProps) => (
  <View style={row}>
    {isUsingGenericIcon(serviceTypeId) ? (
      <ZTIcons icon={icon} width={size} height={size} color={color} />
    ) : (
      <FAIcon icon={icon} size={size} color={color} />
    )}
    <Text style={style}>{label}</Text>
  </View>
);

const row = { ...Containers.rowStartCenter, flexShrink: 1, gap: 8 } as const;
