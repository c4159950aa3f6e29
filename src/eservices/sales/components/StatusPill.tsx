import { Text } from 'react-native';
import { capitalizeFirstLetter } from '@/core/values/textHelpers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { APP_STATUS_COLOR } from '@/ui/theme/statusColors';
import { useTheme } from '@/ui/theme/themeContext';

export const StatusPill = ({ status = '' }: { status?: string }) => {
  const colors = APP_STATUS_COLOR(useTheme());
  // Services may have other words. Without a colour, they would be white on white.
  const backgroundColor = colors[status] ?? colors.CANCELLED;
  return <Text style={[useStyles().pill, { backgroundColor }]}>{capitalizeFirstLetter(status)}</Text>;
};

const useStyles = createStyles((theme) => ({
  pill: {
    ...Typography.semiBoldText,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: theme.colorBGTextHigh,
  },
}));
