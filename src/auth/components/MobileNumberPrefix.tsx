import { Text } from 'react-native';
import { PhonePrefix } from '@/core/values/mobileNumbers';
import { Colors } from '@/ui/styles/colors';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The style of the digits beside the prefix. */
export const numberStyle = { fontFamily: Typography.semiBoldText.fontFamily, fontSize: 17, letterSpacing: 0.5 };

/** The country's prefix of a number, at the left of its field. */
export const MobileNumberPrefix = ({ isDisabled = false }) => {
  const styles = useStyles();
  return <Text style={[styles.prefix, isDisabled && styles.disabled]}>{PhonePrefix}</Text>;
};

const useStyles = createStyles((theme) => ({
  prefix: {
    ...Typography.boldText,
    paddingRight: 12,
    borderRightWidth: 1,
    borderRightColor: Colors.lightGray,
    fontSize: 17,
    color: theme.lightBGHigh,
  },
  disabled: { color: theme.textDisabled },
}));
