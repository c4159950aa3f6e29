import { Text } from 'react-native';
import { PhonePrefix } from '@/core/mobileNumbers';
import { Colors } from '@/ui/styles/colors';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

/** The country's part of a number, at the left of its field. */
export const MobileNumberPrefix = () => <Text style={useStyles(build).prefix}>{PhonePrefix}</Text>;

const build = (theme: Palette) => ({
  prefix: {
    ...Typography.boldText,
    paddingRight: 12,
    borderRightWidth: 1,
    borderRightColor: Colors.lightGray,
    fontSize: 17,
    color: theme.lightBGHigh,
  },
});
