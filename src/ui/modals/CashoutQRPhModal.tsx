import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Dialog } from './Dialog';
import { useViewPopup } from './useViewPopup';

interface CashoutQRPhModalProps {
  isVisible: boolean;
  title: string;
  descriptions: readonly { number: number | string; text: string }[];
  primaryButtonText: string;
  screenName: string;
  onClose: () => void;
}

/** Explains how to take money out of the wallet by QR code. The app remembers that the owner has read it. */
export const CashoutQRPhModal = ({
  isVisible,
  title,
  descriptions,
  primaryButtonText,
  screenName,
  onClose,
}: CashoutQRPhModalProps) => {
  const styles = useStyles();
  useViewPopup(isVisible, () => ({ popup_name: popUpNames.QRPH_CASHOUT, current_screen_name: screenName }));
  if (!isVisible) return null;

  const goOn = () => {
    keyValueStore.set(storageKeys.QRPH_CASHOUT_ONBOARDING, true);
    click_button({
      parameters: { button_name: ButtonNames.QRPH_CASHOUT_CONTINUE, current_screen_name: screenName },
    });
    onClose();
  };

  return (
    <Dialog
      onCloseModal={null}
      onRequestClose={onClose}
      width={312}
      picture={<ZTIcons icon={illustrationNames.PAYMENTS} width={264} height={166} />}
      title={title}
      primary={{ label: primaryButtonText, onPress: goOn }}
    >
      <View style={styles.steps}>
        {descriptions.map(({ number, text }) => (
          <View key={number} style={styles.step}>
            <View style={styles.badge}>
              <Text style={styles.number}>{number}</Text>
            </View>
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </View>
    </Dialog>
  );
};

const useStyles = createStyles((theme) => ({
  steps: { alignSelf: 'stretch', gap: 12, marginTop: 12 },
  step: { ...Containers.rowStartStart, gap: 12 },
  badge: {
    ...Containers.columnCenterCenter,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: theme.positiveBase,
  },
  number: { ...Typography.boldText, ...TextSize.row, color: theme.colorBGTextHigh },
  text: { ...Typography.regularText, ...TextSize.text, flex: 1, color: theme.lightBGMid },
}));
