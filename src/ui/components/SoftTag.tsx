import { Text } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** One or two words beside a name, about an advantage such as an early delivery. */
export const SoftTag = ({ label }: { label: string }) => <Text style={useStyles().tag}>{label}</Text>;

const useStyles = createStyles((theme) => ({
  tag: {
    ...Typography.semiBoldText,
    paddingHorizontal: 8,
    fontSize: 11,
    lineHeight: 20,
    borderRadius: 10,
    color: theme.accentText,
    backgroundColor: theme.highlight,
    overflow: 'hidden',
  },
}));
