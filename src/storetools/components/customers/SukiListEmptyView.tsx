import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface SukiListEmptyViewProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** True while the app doesn't know yet whether there are customers. */
  loading?: boolean;
}

/** Shown instead of a list that has no customers. */
export const SukiListEmptyView = ({
  text = '',
  textStyle,
  containerStyle,
  loading = false,
}: SukiListEmptyViewProps) => {
  const styles = useStyles();
  if (loading) return null;
  return (
    <View style={[styles.container, containerStyle]}>
      <ZTIcons icon={illustrationNames.NO_RESULT} />
      <Text style={textStyle ?? styles.text}>{text}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  container: { ...Containers.columnCenterCenter, flexGrow: 1, gap: 20, padding: 24 },
  text: { ...Typography.regularText, ...TextSize.lead, maxWidth: 300, textAlign: 'center', color: theme.textMid },
}));
