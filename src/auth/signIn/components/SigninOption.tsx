import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface SigninOptionProps {
  lable?: string;
  lableStyles?: StyleProp<TextStyle>;
  customStyles?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Switches between the two ways to sign in: by mobile number, or by user name. */
export const SigninOption = ({ lable, lableStyles, customStyles, onPress }: SigninOptionProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.column, customStyles]}>
      <Text style={styles.or}>Or</Text>
      <TouchableOpacity style={styles.press} onPress={onPress} accessibilityRole="button">
        <Text style={[styles.label, lableStyles]}>{lable}</Text>
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  column: { alignItems: 'center' },
  or: { ...Typography.mediumText, fontSize: 14, lineHeight: 22, color: theme.textLow },
  press: { minHeight: 44, justifyContent: 'center' },
  label: { ...Typography.semiBoldText, ...TextSize.lead, color: theme.primaryBase },
}));
