import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface TagProps {
  isVisible?: boolean;
  label?: string;
  containerStyles?: StyleProp<ViewStyle>;
  tipStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A ribbon at the top right of the element that holds it. */
export const Tag = ({ isVisible = false, label = '', containerStyles, tipStyles, textStyles }: TagProps) => {
  const styles = useStyles();
  if (!isVisible) return null;
  return (
    <View style={[styles.ribbon, containerStyles]}>
      <View style={[styles.tip, tipStyles]} />
      <Text style={[styles.label, textStyles]}>{label}</Text>
    </View>
  );
};

const tipWidth = 10;

const useStyles = createStyles((theme) => ({
  ribbon: {
    position: 'absolute',
    top: 10,
    right: 10,
    padding: 4,
    paddingLeft: 2,
    borderTopRightRadius: 5,
    borderBottomRightRadius: 5,
    backgroundColor: theme.darkWarning,
  },
  // The borders of an empty box draw the pointed end of the tag. It is as high as one line of text.
  tip: {
    position: 'absolute',
    top: 0,
    left: -tipWidth,
    borderTopWidth: 12,
    borderBottomWidth: 12,
    borderRightWidth: tipWidth,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderRightColor: theme.darkWarning,
  },
  label: { ...Typography.boldText, lineHeight: 16, color: theme.colorBGTextHigh },
}));
