import type { StyleProp, TextStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconWithWord } from '@/ui/header/IconWithWord';
import { ZTHeader } from '@/ui/header/ZTHeader';
import { getRegularIcon } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';
import { TOPUP_HELP_URL } from '@/wallet/rules/walletLinks';

interface TopUpBankHeaderProps {
  headerText?: string;
  /** Runs when the owner presses the back arrow. Without this function, the arrow closes the screen. */
  onPressBack?: () => void;
  textStyles?: StyleProp<TextStyle>;
}

/** The header of a payment page, with a help button. */
export const TopUpBankHeader = ({ headerText = '', onPressBack, textStyles }: TopUpBankHeaderProps) => {
  const styles = useStyles();
  const openHelp = () =>
    navigate('OpenHyperLinkInApp', {
      urlToNavigate: TOPUP_HELP_URL,
      showHeader: true,
      webViewStyles: { marginTop: -90 },
    });
  return (
    <ZTHeader
      text={headerText}
      faIconLeft={iconNames.ARROW_LEFT}
      onLeftIconPress={onPressBack}
      isGoBackAllowed={!onPressBack}
      customRightComponent={() => (
        <TouchableOpacity
          style={styles.help}
          onPress={openHelp}
          accessibilityRole="button"
          accessibilityLabel={appStrings.HELP}
        >
          <IconWithWord
            icon={getRegularIcon(iconNames.MESSAGE_QUESTION)}
            iconSize={22}
            word={appStrings.HELP}
            color={styles.icon.color}
          />
        </TouchableOpacity>
      )}
      customHeaderStyles={styles.bar}
      textContainerStyles={Containers.columnStartStart}
      textStyles={textStyles}
    />
  );
};

const useStyles = createStyles((theme) => ({
  bar: { height: 56, paddingVertical: 2, backgroundColor: theme.surface },
  help: { justifyContent: 'center', width: 56, height: 50, marginRight: -15 },
  icon: { color: theme.primaryBase },
}));
