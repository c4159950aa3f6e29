import { Text, View } from 'react-native';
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

/** The letter on the coin. It is the same even in editions that give the coins another name. */
const initial = 'T';

/** The coin's letter on a disc. */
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
      {/* The letter has an absolute position, so that the disc's padding doesn't cut it off. */}
      <Text style={{ ...Typography.semiBoldText, position: 'absolute', fontSize, lineHeight: size, color }}>
        {initial}
      </Text>
    </View>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
