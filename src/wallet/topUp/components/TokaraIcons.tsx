import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';

const disc = 'M32 4a28 28 0 1 0 0 56a28 28 0 1 0 0-56z';
const check = 'M28 44.5L16.5 33l4.2-4.2L28 36.1l15.3-15.3l4.2 4.2z';
const exclamation = 'M29 17h6v19h-6zM29 41h6v6h-6z';

/** A round icon with a check mark or an exclamation mark. */
export const TokaraIcons = ({ iconName = 'success' }: { iconName?: string }) => {
  const theme = useTheme();
  const marks: Readonly<Record<string, { sign: string; color: string }>> = {
    success: { sign: check, color: theme.positiveText },
    error: { sign: exclamation, color: theme.negativeText },
  };
  const mark = marks[iconName];
  if (!mark) return null;
  return (
    <Svg width={64} height={64} viewBox="0 0 64 64">
      <Path d={disc + mark.sign} fill={mark.color} fillRule="evenodd" />
    </Svg>
  );
};
