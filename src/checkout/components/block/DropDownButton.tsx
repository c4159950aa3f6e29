import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

export interface DropDownButtonProps {
  title?: string;
  leftIcon?: string;
  showLeftIcon?: boolean;
  /** The current choice. */
  text?: string;
  rightIcon?: string;
  showRightIcon?: boolean;
  textStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  /** Lets the owner choose. If it is missing, the choice can't be changed. */
  onPressDropDown?: () => void;
  testID?: string;
  /** Shown instead of the text. */
  children?: ReactNode;
}

/** Shows the current choice. A press lets the owner change it. */
export const DropDownButton = ({
  title = '',
  leftIcon = iconNames.TAG,
  showLeftIcon = false,
  text = '',
  rightIcon = '',
  showRightIcon = true,
  textStyles,
  containerStyles,
  onPressDropDown,
  testID,
  children,
}: DropDownButtonProps) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={[styles.row, containerStyles]}
      onPress={onPressDropDown}
      disabled={!onPressDropDown}
      activeOpacity={0.8}
      accessibilityRole={onPressDropDown ? 'button' : 'none'}
      {...getID(testID)}
    >
      {showLeftIcon && <FAIcon icon={leftIcon} size={18} color={styles.title.color} />}
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <View style={styles.choice}>{children ?? <Text style={[styles.text, textStyles]}>{text}</Text>}</View>
      {showRightIcon && rightIcon ? <FAIcon icon={rightIcon} size={16} color={styles.title.color} /> : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 10, minHeight: 44, paddingVertical: 6 },
  title: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  choice: { flex: 1, alignItems: 'flex-end' },
  text: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'right', color: theme.textHigh },
}));
