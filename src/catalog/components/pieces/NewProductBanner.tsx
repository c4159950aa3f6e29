import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const NewProductBanner = ({ text = '', customStyle }: { text?: string; customStyle?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  return (
    <View style={[styles.strip, customStyle]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  strip: {
    paddingVertical: 2,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: theme.warningBase,
  },
  text: { ...Typography.boldText, fontSize: 8, lineHeight: 12, textAlign: 'center', color: theme.lightBGHigh },
}));
