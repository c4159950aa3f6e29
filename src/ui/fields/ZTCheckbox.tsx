import { memo, useState } from 'react';
import {
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { IconReference } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface CheckboxItem {
  label?: string;
  value?: unknown;
  default_value?: unknown;
}

interface ZTCheckboxProps<T extends CheckboxItem> {
  data?: T;
  /** The position of the item in its list. `onChecked` gets it back. */
  position?: number;
  onChecked: (data: T & { value: boolean }, position: number | undefined, isChecked: boolean) => void;
  /** If true, `value` of `data` decides whether the box is checked. Otherwise, the box remembers this itself. */
  useValueFromScreen?: boolean;
  disabled?: boolean;
  checkBoxColor?: ColorValue;
  uncheckedColor?: ColorValue;
  checkBoxSize?: number;
  /** Icons in place of the box. */
  checkedIcon?: IconReference;
  uncheckedIcon?: IconReference;
  requiredWidth?: DimensionValue;
  wrapperStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  /** The name of a box without a label, for screen readers. */
  accessibilityLabel?: string;
  ztCheckboxID?: string;
}

const Checkbox = <T extends CheckboxItem>({
  data,
  position,
  onChecked,
  useValueFromScreen = false,
  disabled = false,
  checkBoxColor,
  uncheckedColor,
  checkBoxSize = 25,
  checkedIcon,
  uncheckedIcon,
  requiredWidth,
  wrapperStyles,
  containerStyles,
  textStyles,
  accessibilityLabel = data?.label,
  ztCheckboxID = '',
}: ZTCheckboxProps<T>) => {
  const styles = useStyles();
  const [own, setOwn] = useState(Boolean(data?.value || data?.default_value));
  const isChecked = useValueFromScreen ? Boolean(data?.value) : own;
  const icon = isChecked ? checkedIcon : uncheckedIcon;
  const color = isChecked ? checkBoxColor || styles.checked.color : uncheckedColor || styles.unchecked.color;
  const toggle = () => {
    setOwn(!isChecked);
    onChecked({ ...(data as T), value: !isChecked }, position, !isChecked);
  };
  return (
    <View style={[styles.row, { width: requiredWidth || '100%' }, wrapperStyles]} {...getID(ztCheckboxID)}>
      <TouchableOpacity
        style={[styles.control, containerStyles]}
        onPress={toggle}
        disabled={disabled}
        accessibilityRole="checkbox"
        accessibilityLabel={accessibilityLabel}
        aria-checked={isChecked}
        aria-disabled={disabled}
        {...getID(`${ztCheckboxID}-${testIdSuffixes.ZT_CHECK_BOX.CHECK_BOX}`)}
      >
        {icon ? (
          <FAIcon icon={icon} size={checkBoxSize} color={color} style={disabled && styles.disabled} />
        ) : (
          <View
            style={[
              styles.box,
              { width: checkBoxSize, height: checkBoxSize, borderColor: color },
              isChecked && { backgroundColor: color },
              disabled && styles.disabled,
            ]}
          >
            {isChecked && <FAIcon icon={iconNames.CHECK} size={checkBoxSize * 0.75} color={styles.check.color} />}
          </View>
        )}
        {data?.label ? (
          <Text style={[styles.title, disabled && styles.disabledTitle, textStyles]}>{data.label}</Text>
        ) : null}
      </TouchableOpacity>
    </View>
  );
};

/** A checkbox with a label for one item. `onChecked` gets the item at each press. */
export const ZTCheckbox = memo(Checkbox) as typeof Checkbox;

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, marginBottom: 8 },
  control: { ...Containers.rowStartCenter, flexShrink: 1, minHeight: 44, gap: 10 },
  disabled: { opacity: 0.5 },
  box: { ...Containers.columnCenterCenter, borderWidth: 2, borderRadius: 7 },
  checked: { color: theme.primaryBase },
  unchecked: { color: theme.borderSecondary },
  check: { color: theme.colorBGTextHigh },
  title: { ...Typography.regularText, flexShrink: 1, fontSize: 15, color: theme.textHigh },
  disabledTitle: { color: theme.textLow },
}));
