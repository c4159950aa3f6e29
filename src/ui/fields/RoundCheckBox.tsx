import { useState } from 'react';
import type { ColorValue } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { iconFamilies } from '@/ui/icons/iconFamilies';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { RadioMark } from './RadioMark';

interface RoundCheckBoxProps {
  onChecked?: (isChecked: boolean) => void;
  /** The id of the voucher that the owner can choose. The app sends the id with the event of a press. */
  id?: string | number;
  isSelected?: boolean;
  /** False for a radio button. Every press of a radio button reports true. */
  canMultipleSelect?: boolean;
  isCheckedColor?: ColorValue;
  isUncheckedColor?: ColorValue;
  accessibilityLabel?: string;
  testId?: string;
}

/** A round mark to choose an entry of a list. */
export const RoundCheckBox = ({
  onChecked,
  id = '',
  isSelected = false,
  canMultipleSelect = true,
  isCheckedColor,
  isUncheckedColor,
  accessibilityLabel,
  testId,
}: RoundCheckBoxProps) => {
  const theme = useTheme();
  const [own, setOwn] = useState(false);
  const isChecked = isSelected || (canMultipleSelect && own);
  const press = () => {
    click_button({ parameters: { voucher_id: id, current_screen_name: screenHistory().currentScreen } });
    const next = canMultipleSelect ? !own : true;
    setOwn(next);
    onChecked?.(next);
  };
  return (
    <TouchableOpacity
      style={styles.touch}
      onPress={press}
      hitSlop={5}
      accessibilityRole={canMultipleSelect ? 'checkbox' : 'radio'}
      aria-checked={isChecked}
      accessibilityLabel={accessibilityLabel}
      {...getID(testId)}
    >
      {canMultipleSelect ? (
        <FAIcon
          icon={isChecked ? iconNames.CIRCLE_CHECK : iconNames.CIRCLE}
          iconType={isChecked ? iconFamilies.fAS : iconFamilies.fAR}
          size={18}
          color={
            (isChecked ? isCheckedColor : isUncheckedColor) || (isChecked ? theme.positiveBase : theme.lightBGDisabled)
          }
        />
      ) : (
        <RadioMark isSelected={isChecked} />
      )}
    </TouchableOpacity>
  );
};

const styles = { touch: { padding: 8 } };
