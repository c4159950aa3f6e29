import { type ColorValue, Modal, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsCovered } from '@/core/screenFocus';
import { isEmpty } from '@/core/values/isEmpty';
import { FocusKeeper } from '@/platform/views/focusKeeper';
import { Loader, type LoaderProps } from '@/ui/loaders/Loader';
import { Containers } from '@/ui/styles/containers';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { modalTestIds } from './modalTestIds';

interface LoadingModalProps {
  show?: boolean;
  message?: string;
  /**
   * Called by the phone's back button. Leave it out only if the owner must wait, for example while a payment is sent.
   */
  onCloseModal?: () => void;
  /** The style of the box. If it is set, the box loses its default background. */
  customStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  loaderColor?: ColorValue;
  size?: LoaderProps['size'] | '';
  testID?: string;
}

const useStyles = createStyles((theme) => ({
  overlay: {
    ...Containers.columnCenterCenter,
    flex: 1,
    padding: 8,
    backgroundColor: theme.modalOpacityBackground,
  },
  box: {
    ...Containers.columnCenterCenter,
    width: '90%',
    padding: 24,
    borderWidth: 1,
    borderColor: theme.borderPrimary,
    borderRadius: 12,
  },
  ground: { backgroundColor: theme.sectionBodyBackground },
}));

/** Covers the screen while the owner has to wait. */
export const LoadingModal = ({
  show = false,
  message,
  onCloseModal,
  customStyles,
  containerStyles,
  loaderColor,
  size,
  testID = '',
}: LoadingModalProps) => {
  const styles = useStyles();
  const isCovered = useIsCovered();
  if (!show || isCovered) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={Platform.OS === 'ios' ? 'none' : 'fade'}
      onRequestClose={() => onCloseModal?.()}
    >
      <FocusKeeper />
      <View style={[styles.overlay, containerStyles]}>
        <View
          style={[styles.box, isEmpty(StyleSheet.flatten(customStyles)) && styles.ground, customStyles]}
          {...getID(testID + modalTestIds.LOADING_MODAL.LOADING_MODAL)}
        >
          <Loader padded={false} size={size || 'large'} color={loaderColor} message={message} />
        </View>
      </View>
    </Modal>
  );
};
