import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';

interface SeparatorProps {
  /** "big" draws a high band. Only its colour can be changed. */
  type?: string;
  height?: number;
  marginLeft?: number;
  marginRight?: number;
  marginVertical?: number;
  color?: ColorValue;
  customStyles?: StyleProp<ViewStyle>;
  testID?: string;
  isVisible?: boolean;
}

const { BIG_SEPERATOR, SMALL_SEPERATOR } = testIdSuffixes.SEPARATOR;

export const Separator = ({
  type,
  height = 0.6,
  marginLeft = 14,
  marginRight = 0,
  marginVertical,
  color,
  customStyles,
  testID = '',
  isVisible = true,
}: SeparatorProps) => {
  const theme = useTheme();
  const backgroundColor = color || theme.border;
  if (!isVisible) return null;
  if (type === 'big') return <View style={{ height: 20, backgroundColor }} {...getID(testID + BIG_SEPERATOR)} />;
  const margins = {
    marginLeft,
    marginRight,
    // Don't set a default. In a browser, even a margin of 0 would replace the margin in `customStyles`.
    marginVertical,
  };
  return <View style={[{ height, backgroundColor }, margins, customStyles]} {...getID(testID + SMALL_SEPERATOR)} />;
};
