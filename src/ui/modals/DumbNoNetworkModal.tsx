import { Text, View } from 'react-native';
import { popupButtonNames } from '@/analytics/popupButtonNames';
import { appStrings } from '@/core/appStrings';
import { ZTButton } from '@/ui/components/ZTButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { customStyles } from '@/ui/styles/customStyles';
import { Pixel } from '@/ui/styles/pixel';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';
import { ZTModal } from './ZTModal';

interface DumbNoNetworkModalProps {
  visible?: boolean;
  message?: string;
  /** Tries again; the phone's back button does the same. */
  onCloseModal?: () => void;
}

const build = (appTheme: Palette) =>
  ({
    box: {
      ...Containers.columnStartCenter,
      width: '90%',
      maxHeight: '90%',
      padding: 24,
      borderRadius: Pixel(12),
      backgroundColor: appTheme.colorBGTextHigh,
    },
    picture: { marginBottom: 24 },
    message: {
      ...Typography.regularText,
      fontSize: 14,
      lineHeight: 22,
      marginBottom: 24,
      textAlign: 'center',
      color: appTheme.colorBGTextDark,
    },
    button: customStyles.largeButton.buttonStyles({ appTheme, customStyles: { alignSelf: 'stretch' } }),
    label: customStyles.largeButton.textStyles({ appTheme }),
  }) as const;

/** Says that the app can't connect. Its owner tries again. */
export const DumbNoNetworkModal = ({
  visible = false,
  message = appStrings.UNABLE_TO_CONNECT_TO_THE_APP,
  onCloseModal,
}: DumbNoNetworkModalProps) => {
  const styles = useStyles(build);
  return (
    <ZTModal isVisible={visible} onCloseModal={null} onRequestClose={() => onCloseModal?.()}>
      <View style={styles.box}>
        <ZTIcons icon={illustrationNames.SYSTEM_ERROR} iconStyle={styles.picture} />
        <Text style={styles.message}>{message}</Text>
        <ZTButton
          label={popupButtonNames.Try_Again}
          onPress={onCloseModal}
          buttonStyles={styles.button}
          textStyles={styles.label}
          buttonTestID="no-network-try-again-btn"
        />
      </View>
    </ZTModal>
  );
};
