import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getID } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface MinusOrAddQuantityProps {
  quantity?: number;
  /** The lowest quantity for a minus button, or the highest quantity for a plus button. */
  limit?: number;
  isDecrement?: boolean;
  onPress?: () => void;
  testId?: string;
}

export const MinusOrAddQuantity = ({
  quantity = 0,
  limit = 0,
  isDecrement = false,
  onPress,
  testId,
}: MinusOrAddQuantityProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const isEnabled = isDecrement ? quantity > limit : quantity < limit;
  return (
    <TouchableOpacity
      countsEach
      accessibilityRole="button"
      accessibilityLabel={isDecrement ? uiTexts.LESS : uiTexts.MORE}
      aria-disabled={!isEnabled}
      style={[styles.button, isEnabled && styles.enabled]}
      hitSlop={10}
      disabled={!isEnabled}
      onPress={onPress}
      {...getID(testId)}
    >
      <FAIcon
        icon={isDecrement ? iconNames.MINUS : iconNames.PLUS}
        size={14}
        color={isEnabled ? theme.colorBGTextHigh : theme.primaryBase}
      />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  button: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  enabled: { backgroundColor: theme.primaryBase },
}));
