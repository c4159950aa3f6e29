import {
  ActivityIndicator,
  type ColorValue,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { appStrings } from '@/core/appStrings';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export interface LoaderProps {
  size?: 'small' | 'large' | number;
  color?: ColorValue;
  /** The words under the indicator. By default, they ask the owner to wait. A single space shows no words. */
  message?: string;
  messageStyle?: StyleProp<TextStyle>;
  padded?: boolean;
  /** Draws the loader over its parent. */
  modalType?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  isVisible?: boolean;
}

const useStyles = createStyles((theme) => ({
  container: Containers.columnCenterCenter,
  padded: { flex: 1, marginVertical: 50 },
  over: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    ...Containers.columnCenterCenter,
    backgroundColor: theme.modalOpacityBackground,
  },
  message: {
    ...Typography.regularText,
    fontSize: 13,
    textAlign: 'center',
    marginTop: 24,
    color: theme.textHigh,
  },
  paddedMessage: { padding: 15 },
}));

/** A turning indicator with a message under it. */
export const Loader = ({
  size = 'small',
  color,
  message,
  messageStyle,
  padded = true,
  modalType = false,
  containerStyles,
  isVisible = true,
}: LoaderProps) => {
  const styles = useStyles();
  if (!isVisible) return null;
  return (
    <View
      style={[styles.container, padded && styles.padded, modalType && styles.over, containerStyles]}
      accessibilityLiveRegion="polite"
    >
      <View>
        <ActivityIndicator size={size} color={color || styles.message.color} />
      </View>
      <Text style={[styles.message, padded && styles.paddedMessage, messageStyle]}>
        {message || appStrings.LOADING_MESSAGE}
      </Text>
    </View>
  );
};
