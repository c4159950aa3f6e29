import { type ColorValue, View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { useTheme } from '@/ui/theme/themeContext';

interface DividerProgressBarProps {
  divisions?: number;
  /** How many divisions are filled, from the left. */
  currentProgress?: number;
  progressBGColor?: ColorValue;
}

const radius = 3;

/** A progress bar of equal segments. */
export const DividerProgressBar = ({
  divisions = 0,
  currentProgress = 0,
  progressBGColor,
}: DividerProgressBarProps) => {
  const { colorBGTextHigh } = useTheme();
  const last = divisions - 1;
  return (
    <View style={Containers.rowBetweenStart}>
      {Array.from({ length: divisions }, (_, index) => (
        <View
          key={`division-${index}`}
          style={[
            { flex: 1, height: 2, backgroundColor: index < currentProgress ? colorBGTextHigh : progressBGColor },
            index === 0 && { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
            index === last ? { borderTopRightRadius: radius, borderBottomRightRadius: radius } : { marginRight: 4 },
          ]}
        />
      ))}
    </View>
  );
};
