import { Modal, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { FocusKeeper } from '@/platform/views/focusKeeper';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { getLoadingAnimation } from '@/ui/theme/themeContext';
import { LoadingDots } from './LoadingDots';

interface ZTLoaderProps {
  /** The words under the animation. Empty or null shows none. */
  loadingText?: string | null;
  titleText?: string;
  textStyles?: StyleProp<TextStyle>;
  size?: number;
  containerStyles?: StyleProp<ViewStyle>;
  showModal?: boolean;
  /** Called by the phone's back button, if `showModal` is set. Pass it if the owner may leave while the data loads. */
  onCloseModal?: () => void;
  isVisible?: boolean;
}

const useStyles = createStyles((theme) => ({
  box: {
    ...Containers.columnCenterCenter,
    width: '100%',
    height: '100%',
    backgroundColor: theme.surface,
  },
  title: { ...Typography.boldText, fontSize: 16, color: theme.textHigh },
  text: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
}));

/** The large loader. It fills its parent. With `showModal`, it covers the whole screen. */
export const ZTLoader = ({
  loadingText = appStrings.LOADING_MESSAGE,
  titleText = '',
  textStyles,
  size = 100,
  containerStyles,
  showModal = false,
  onCloseModal,
  isVisible = true,
}: ZTLoaderProps) => {
  const styles = useStyles();
  if (!isVisible) return null;
  const loader = (
    <View style={[styles.box, containerStyles]} accessibilityRole="progressbar">
      <View style={[Containers.columnCenterCenter, { width: size, height: size }]}>
        <LoadingDots size={size / 8} animation={getLoadingAnimation()} />
      </View>
      {titleText ? <Text style={styles.title}>{titleText}</Text> : null}
      {loadingText ? <Text style={[styles.text, textStyles]}>{loadingText}</Text> : null}
    </View>
  );
  return showModal ? (
    <Modal transparent animationType="fade" onRequestClose={onCloseModal}>
      <FocusKeeper />
      {loader}
    </Modal>
  ) : (
    loader
  );
};
