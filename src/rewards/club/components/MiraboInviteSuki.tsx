import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { navigate } from '@/core/navigation';
import { getCouponPackages } from '@/rewards/club/requests/invitations';
import { miraboClubTestIds as ids } from '@/rewards/club/testIds';
import { texts } from '@/rewards/club/texts';
import { useAsk } from '@/services/requests/useAsk';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface MiraboInviteSukiProps {
  /** The heading above the card. */
  title: string;
  screenName: string;
  testIdPrefix: string;
}

/** A card with which the owner starts to invite a new customer. */
export const MiraboInviteSuki = ({ title, screenName, testIdPrefix }: MiraboInviteSukiProps) => {
  const styles = useStyles();
  const { pending, ask, leave } = useAsk();
  const press = () => {
    const button = ButtonNames.MiraboInviteSuki.INVITE_NEW_SUKIS;
    click_button({ parameters: { 'Button Name': button, current_screen_name: screenName } });
    ask(texts.LOOKING_FOR_PROMOS, getCouponPackages, (packages) => {
      if (packages.length) navigate('MiraboPackageSelection', { packages, fromScreen: screenName });
      else Toast({ message: texts.NO_INVITATIONS, kind: 'note' });
    });
  };
  return (
    <View>
      <Text style={styles.heading} accessibilityRole="header">
        {title}
      </Text>
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        onPress={press}
        accessibilityRole="button"
        {...getID(testIdPrefix + ids.INVITE_SUKI_CONTAINER)}
      >
        <View style={styles.picture}>
          <ZTIcons icon={illustrationNames.CLUB} width={130} height={82} />
        </View>
        <View style={styles.words}>
          <Text style={styles.text}>{texts.INVITE_SUKI_DESCRIPTION}</Text>
          <View style={styles.line} {...getID(testIdPrefix + ids.INVITE_NEW_SUKIS_BTN)}>
            <Text style={styles.action}>{texts.INVITE_SUKI_HEADER}</Text>
            <FAIcon icon={iconNames.SHARE} size={16} color={styles.action.color} />
          </View>
        </View>
      </TouchableOpacity>
      <LoadingModal show={pending !== ''} message={pending} onCloseModal={leave} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  card: { ...cardRow(theme), marginTop: 8 },
  // Cuts off the left and right ends of the picture, which show only its background.
  picture: { alignItems: 'center', overflow: 'hidden', width: 88 },
  words: { flex: 1, gap: 4 },
  text: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  action: { ...Typography.boldText, ...TextSize.text, flexShrink: 1, color: theme.textPrimary },
}));
