import { useContext } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { ZTModal } from './ZTModal';

interface ErrorModalProps {
  isError?: boolean;
  errorMsg?: { errorText?: string; errorSubText?: string };
  /** Despite its name, called by a press anywhere on the screen, and not only on the cross. */
  onPressCrossMark: () => void;
  /** Called when the banner appears. Start a timer here to hide the banner after a while. */
  onShowErrorModal?: () => void;
}

const useStyles = createStyles((theme) => {
  const text = { marginHorizontal: 12, letterSpacing: 0.25, color: theme.negativeText };
  return {
    window: { justifyContent: 'flex-start' },
    banner: {
      ...Containers.rowStartCenter,
      width: '90%',
      marginTop: 10,
      padding: 12,
      borderRadius: 8,
      backgroundColor: theme.lightNegativeBG,
    },
    texts: { flex: 1, marginLeft: 8 },
    title: { ...Typography.boldText, ...text, ...TextSize.text },
    subtitle: { ...Typography.semiBoldText, ...text, ...TextSize.note },
    mark: { color: theme.negativeBase },
  };
});

/** A red banner at the top of the screen. */
export const ErrorModal = ({ isError = false, errorMsg = {}, onPressCrossMark, onShowErrorModal }: ErrorModalProps) => {
  const styles = useStyles();
  const insets = useContext(SafeAreaInsetsContext);
  const { errorText, errorSubText } = errorMsg;
  return (
    <ZTModal
      isVisible={isError}
      onCloseModal={onPressCrossMark}
      onShow={onShowErrorModal}
      wrapperStyles={[styles.window, { paddingTop: insets?.top }]}
    >
      <View style={styles.banner} accessibilityRole="alert">
        <FAIcon icon={iconNames.CIRCLE_XMARK} size={24} color={styles.mark.color} />
        <View style={styles.texts}>
          <Text style={styles.title}>{errorText || uiTexts.INCORRECT_PASSCODE}</Text>
          {isEmpty(errorSubText) ? null : <Text style={styles.subtitle}>{errorSubText}</Text>}
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLOSE}
          testID="error-modal-close-btn"
          hitSlop={12}
          onPress={onPressCrossMark}
        >
          <FAIcon icon={iconNames.XMARK} size={20} color={styles.mark.color} />
        </TouchableOpacity>
      </View>
    </ZTModal>
  );
};
