import { Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';

interface TokaraIconProps {
  size?: number;
  padding?: number;
  fontSize?: number;
  enabledColor?: string;
  iconColor?: string;
  disabled?: boolean;
}

/** The initial of the coins, on a disc. */
export const TokaraIcon = ({
  size = 24,
  padding = 8,
  fontSize = 18,
  enabledColor,
  iconColor,
  disabled = false,
}: TokaraIconProps) => {
  const theme = useTheme();
  const disc = { width: size, height: size, borderRadius: size / 2, paddingHorizontal: padding };
  const color = disabled ? theme.disabledText : iconColor || theme.colorBGTextHigh;
  return (
    <View style={[centred, disc, { backgroundColor: enabledColor || theme.lightBGMid }]}>
      {/* The disc's padding must not cut the letter. */}
      <Text style={{ ...Typography.semiBoldText, position: 'absolute', fontSize, lineHeight: size, color }}>
        {appStrings.TOKARA.charAt(0)}
      </Text>
    </View>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
