import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { isEmpty } from '@/core/values/isEmpty';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { colorStyle } from '@/ui/styles/colorStyle';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';

interface IconLabelProps {
  /** The name of an icon. If `useGenericIcon` is set, this is the name of an illustration. */
  source?: string | null;
  useGenericIcon?: boolean;
  size?: number;
  color?: string;
  label?: string;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: ViewStyle;
  containerStyle?: StyleProp<ViewStyle>;
}

export const IconLabel = ({
  source,
  useGenericIcon = false,
  size = 10,
  color,
  label = '',
  textStyle,
  iconStyle,
  containerStyle,
}: IconLabelProps) => {
  const { textHigh } = useTheme();
  const icon = useGenericIcon ? (
    <ZTIcons icon={source ?? ''} width={size} height={size} iconStyle={iconStyle} />
  ) : (
    <FAIcon icon={source ?? ''} size={size} color={color} style={iconStyle} />
  );
  return (
    <View style={[Containers.rowStartCenter, { gap: 4 }, containerStyle]}>
      {isEmpty(source) ? null : icon}
      <Text style={[Typography.regularText, textStyle, colorStyle({ color: color || textHigh })]}>{label}</Text>
    </View>
  );
};
