import { Text, View } from 'react-native';
import { popupButtonNames } from '@/analytics/popupButtonNames';
import { useGoBack } from '@/core/useGoBack';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { customStyles } from '@/ui/styles/customStyles';
import { TextSize, Typography } from '@/ui/styles/typography';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { ZTModal } from './ZTModal';

interface NetworkErrorModalProps {
  title?: string;
  /** Despite its name, called by the button that tries again. */
  onCloseModal?: () => void;
}

const useStyles = createStyles((appTheme) => {
  const text = { ...Typography.boldText, color: appTheme.textHigh };
  const { buttonStyles, textStyles } = customStyles.smallOrangeButton;
  return {
    box: {
      ...Containers.columnStartCenter,
      width: '90%',
      padding: 24,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: appTheme.borderPrimary,
      backgroundColor: appTheme.sectionBodyBackground,
    },
    picture: { marginBottom: 16 },
    title: { ...text, fontSize: 20, lineHeight: 28 },
    steps: { alignSelf: 'stretch', paddingVertical: 8 },
    heading: { ...text, ...TextSize.lead },
    step: { ...text, ...TextSize.text, color: appTheme.textMid },
    retry: buttonStyles({ appTheme, customStyles: { alignSelf: 'stretch', marginVertical: 8 } }),
    retryText: textStyles({ appTheme }),
    back: buttonStyles({ appTheme, customStyles: { backgroundColor: appTheme.transparent } }),
    backText: textStyles({ appTheme, customStyles: { color: appTheme.textPrimary } }),
  };
});

/** Covers a screen that needs the network. The dialog is open as long as the caller renders it. */
export const NetworkErrorModal = ({ title = '', onCloseModal }: NetworkErrorModalProps) => {
  const styles = useStyles();
  const goBack = useGoBack();
  return (
    <ZTModal onCloseModal={null} onRequestClose={goBack}>
      <View style={styles.box}>
        <ZTIcons icon={illustrationNames.SYSTEM_ERROR} iconStyle={styles.picture} />
        <Text style={styles.title}>{title}</Text>
        <View style={styles.steps}>
          <Text style={styles.heading}>{uiTexts.PLEASE_CHECK}:</Text>
          <Text style={styles.step}>1. {uiTexts.RECONNECTING_TO_WI_FI}</Text>
          <Text style={styles.step}>2. {uiTexts.CHECK_YOU_MOBILE_DATA}</Text>
        </View>
        <ZTButton
          label={popupButtonNames.Retry}
          onPress={onCloseModal}
          buttonStyles={styles.retry}
          textStyles={styles.retryText}
          buttonTestID="network-error-retry-btn"
        />
        <ZTButton
          label={popupButtonNames.Go_Back}
          onPress={goBack}
          buttonStyles={styles.back}
          textStyles={styles.backText}
          buttonTestID="network-error-go-back-btn"
        />
      </View>
    </ZTModal>
  );
};
