import { type StyleProp, Text, type TextStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface MissionBlockTitleProps {
  label?: string;
  textStyles?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/** The title of a mission's block. */
export const MissionBlockTitle = ({ label = '', textStyles, numberOfLines }: MissionBlockTitleProps) => (
  <Text style={[useStyles().title, textStyles]} numberOfLines={numberOfLines}>
    {label}
  </Text>
);

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, letterSpacing: 0.75, color: theme.colorBGTextHigh },
}));
