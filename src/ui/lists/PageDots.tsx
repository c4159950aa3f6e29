import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

interface PageDotsProps {
  count: number;
  active: number;
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  /** The style of the active dot. It overrides `dotStyle`. */
  activeDotStyle?: StyleProp<ViewStyle>;
  inactiveOpacity?: number;
  inactiveScale?: number;
}

export const PageDots = ({
  count,
  active,
  style,
  dotStyle,
  activeDotStyle,
  inactiveOpacity = 1,
  inactiveScale = 1,
}: PageDotsProps) => {
  const styles = useStyles();
  const inactive = { opacity: inactiveOpacity, transform: [{ scale: inactiveScale }] };
  return (
    <View style={[styles.row, style]} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[styles.dot, dotStyle, index === active ? [styles.active, activeDotStyle] : inactive]}
        />
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, pointerEvents: 'none' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.borderPrimary },
  active: { width: 16, backgroundColor: theme.primaryBase },
}));
