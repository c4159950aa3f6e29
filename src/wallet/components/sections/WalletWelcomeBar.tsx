import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { click_banner, view_banner } from '@/analytics/events/promotions';
import { useGetNextActionNudge } from '@/checkout/requests/useGetNextActionNudge';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { isEmpty } from '@/core/values/isEmpty';
import { tokaraRoundedDown } from '@/core/values/money';
import { getLedraAmounts } from '@/credit/rules/creditLines';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { getWelcomeBannerData } from '@/eservices/rules/welcomeBanner';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import { ESERVICE_HOME_SCREEN } from '@/rewards/rules/nudges';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { openTopUp } from '@/wallet/components/openTopUp';
import { WELCOME_BANNER_LEARN_MORE } from '@/wallet/rules/walletLinks';

/** Invites a store without coins and credit to top up. If there is a campaign, its texts are shown. */
export const WalletWelcomeBar = ({ screenName: current_screen_name = '' }: { screenName?: string }) => {
  const styles = useStyles();
  const { coralBG, emeraldBG } = useTheme();
  const { nextActionNudge, loadingNextAction } = useGetNextActionNudge(ESERVICE_HOME_SCREEN);
  const coins = tokaraRoundedDown(useLoadedCoins());
  const { duriduLimit } = getLedraAmounts(useSelector(creditServicesSlice.selectors.creditServices));
  const isCampaign = !isEmpty(nextActionNudge.other_variables);
  const banner = isCampaign
    ? { banner_id: nextActionNudge.id ?? '', banner_name: nextActionNudge.name ?? '' }
    : { banner_name: CarouselNames.ESERVICE_WELCOME };
  useEffect(() => {
    if (loadingNextAction || coins > 0 || duriduLimit > 0) return;
    view_banner({ parameters: { current_screen_name, ...banner } });
  }, [coins, duriduLimit, isCampaign, loadingNextAction]);
  if (loadingNextAction) return null;

  const words = getWelcomeBannerData(nextActionNudge);
  const button = (label: string | undefined, link: string | undefined, button_name: string, open: () => void) => {
    const press = () => {
      if (isCampaign) {
        redirect({ redirect_to: link });
        click_banner({ parameters: { current_screen_name, ...banner, button_name: label } });
      } else {
        open();
        click_button({ parameters: { button_name, current_screen_name } });
      }
    };
    return <ZTButton label={label} onPress={press} buttonStyles={styles.button} textStyles={styles.label} />;
  };
  return (
    <LinearGradient colors={[coralBG, emeraldBG]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.bar}>
      <Text style={styles.title}>{words.subHeader}</Text>
      <Text style={styles.text}>{words.desciption}</Text>
      <View style={styles.buttons}>
        {button(words.cta1, words.redirectionLink1, ButtonNames.ESERV_WELCOME_TOPUP, openTopUp)}
        {button(words.cta2, words.redirectionlink2, ButtonNames.ESERV_WELCOME_LEARNMORE, () =>
          navigate('OpenHyperLinkInApp', { urlToNavigate: WELCOME_BANNER_LEARN_MORE }),
        )}
      </View>
    </LinearGradient>
  );
};

const useStyles = createStyles((theme) => ({
  bar: { gap: 4, marginHorizontal: 14, padding: 14, borderRadius: 12 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.colorBGTextHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.colorBGTextHigh },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 8 },
  button: {
    ...Containers.columnCenterCenter,
    flex: 1,
    minHeight: 44,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colorBGTextHigh,
  },
  label: { ...Typography.boldText, ...TextSize.row, textAlign: 'center', color: theme.colorBGTextHigh },
}));
