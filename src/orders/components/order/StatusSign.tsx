import { View } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import type { Palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themeContext';

interface StatusSignProps {
  icon?: string;
  /** The background colour, as a key of the palette. */
  ground?: string;
  size: number;
  iconSize: number;
}

/** The icon of a state on a coloured circle. */
export const StatusSign = ({ icon, ground = '', size, iconSize }: StatusSignProps) => {
  const theme = useTheme();
  const backgroundColor = theme[ground as keyof Palette] as string;
  // White can't be read on gold.
  const color = backgroundColor === theme.warningBase ? theme.lightBGHigh : theme.colorBGTextHigh;
  return (
    <View
      style={[Containers.columnCenterCenter, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
    >
      <FAIcon icon={icon} size={iconSize} color={color} />
    </View>
  );
};
