import { type StyleProp, Text, type TextStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface DisplayNewBadgeProps {
  isVisible?: boolean;
  containerStyle?: StyleProp<TextStyle>;
}

export const DisplayNewBadge = ({ isVisible, containerStyle }: DisplayNewBadgeProps) => {
  const styles = useStyles();
  return isVisible ? <Text style={[styles.badge, containerStyle]}>{appStrings.NEW}</Text> : null;
};

const useStyles = createStyles((theme) => ({
  badge: {
    ...Typography.boldText,
    paddingHorizontal: 6,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    textTransform: 'uppercase',
    color: theme.colorBGTextHigh,
    backgroundColor: theme.accentDark,
  },
}));
