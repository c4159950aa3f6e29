import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { profileUpgradeStatus } from '@/profile/rules/profileUpgradeConstants';
import { FAIcon } from '@/ui/icons/FAIcon';
import { useTheme } from '@/ui/theme/themeContext';

interface StatusIndicatorIconProps {
  /** The icon for a requirement that has no status yet. */
  iconName?: string;
  status?: string;
}

const { SUBMITTED, VERIFIED, REJECTED } = profileUpgradeStatus;

/** A round icon for the status of a requirement. */
export const StatusIndicatorIcon = ({ iconName = iconNames.EXCLAMATION, status = '' }: StatusIndicatorIconProps) => {
  const theme = useTheme();
  const looks: Readonly<Record<string, readonly [icon: string, color: string, ground: string]>> = {
    [SUBMITTED]: [iconNames.ROTATE, theme.lightBGLow, theme.alabaster],
    [VERIFIED]: [iconNames.CHECK, theme.accentDark, theme.accentBG],
    [REJECTED]: [iconNames.EXCLAMATION, theme.negativeDark, theme.iconLightBG],
  };
  const [icon, color, backgroundColor] = looks[status] ?? [iconName, theme.lightBGHighlight, theme.iconLightBG];
  return (
    <View style={[styles.disc, { backgroundColor }]}>
      <FAIcon icon={icon} size={20} color={color} />
    </View>
  );
};

const styles = {
  disc: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, borderRadius: 22 },
} as const;
