import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_banner, view_banner } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { appSecurityUseCases, CarouselNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { minWalletBalance } from '@/core/eServices/eServiceEnums';
import { tokaraRoundedDown } from '@/core/values/money';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ToolTipArrow } from '@/ui/overlays/ToolTipArrow';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { texts } from '@/wallet/texts';
import { openTopUp } from './openTopUp';

interface WalletTopUpBannerProps {
  /** If true, stores with few coins see the banner. If false, no store sees it. */
  show?: boolean;
  label?: string;
  /** The number of the step in a guide, or 0 if the banner isn't part of a guide. */
  step?: number;
  disabled?: boolean;
  /** The screen's name in the event about showing the banner. */
  customScreenName?: string;
}

const banner_name = CarouselNames.TOP_UP_NUDGE;

/** Invites a store with few coins to top up. */
export const WalletTopUpBanner = ({
  show = false,
  label = '',
  step = 0,
  disabled = false,
  customScreenName = '',
}: WalletTopUpBannerProps) => {
  const styles = useStyles();
  const coins = tokaraRoundedDown(useLoadedCoins());
  const isNewStore = useSelector(bannersSlice.selectors.showTopUpNudge);
  const use_case = isNewStore ? appSecurityUseCases.SignUp : appSecurityUseCases.Login;
  const hasFewCoins = coins <= minWalletBalance;

  useEffect(() => {
    if (!show && !hasFewCoins) return;
    const current_screen_name = customScreenName || screenHistory().currentScreen;
    view_banner({ parameters: { current_screen_name, banner_name, use_case } });
  }, []);

  if (!show || !hasFewCoins) return null;
  const press = () => {
    click_banner({ parameters: { current_screen_name: screenHistory().currentScreen, banner_name, use_case } });
    openTopUp();
  };
  const arrow = <ToolTipArrow direction={step ? 'down' : 'up'} toolTipArrowStyles={styles.arrow} />;
  return (
    <View style={styles.block}>
      {!step && arrow}
      <TouchableOpacity style={styles.banner} onPress={press} disabled={disabled} accessibilityRole="button">
        <View style={styles.badge}>
          {step ? (
            <>
              <Text style={styles.stepWord} maxFontSizeMultiplier={1}>
                {texts.STEP_CAPITAL}
              </Text>
              <Text style={styles.step} maxFontSizeMultiplier={1}>
                {step}
              </Text>
            </>
          ) : (
            <FAIcon icon={iconNames.PLUS} size={18} color={styles.step.color} />
          )}
        </View>
        <Text style={styles.label}>{label || appStrings.TOP_UP}</Text>
      </TouchableOpacity>
      {step > 0 && arrow}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { marginHorizontal: 14, marginVertical: 8 },
  arrow: { marginLeft: 24, borderBottomColor: theme.primaryBG },
  banner: { ...Containers.rowStartCenter, gap: 12, padding: 12, borderRadius: 12, backgroundColor: theme.primaryBG },
  badge: {
    ...Containers.columnCenterCenter,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: theme.primaryBase,
  },
  stepWord: { ...Typography.semiBoldText, fontSize: 8, lineHeight: 10, color: theme.colorBGTextHigh },
  step: { ...Typography.boldText, fontSize: 16, lineHeight: 18, color: theme.colorBGTextHigh },
  label: { ...Typography.titleText, flex: 1, color: theme.textHigh },
}));
