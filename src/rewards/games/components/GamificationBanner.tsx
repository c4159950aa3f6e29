import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { click_banner, view_banner } from '@/analytics/events/promotions';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { customBannerIds, sections } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { navigate } from '@/core/navigation';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { gameAddress, gameFor, isRedirect } from '@/rewards/games/rules/miniGames';
import { texts } from '@/rewards/games/texts';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { navigateToQrphEducation } from '@/wallet/links';

const home = screenNames.MerchantSelection;

const headerStyles = { height: 40 };
const titleStyles = { fontSize: 14, lineHeight: 16, letterSpacing: 0 };

const reportExit = () => click_button({ parameters: { button_name: ButtonNames.EXIT_BROWSER } });

/** Coins behind the name of the game. */
const Coins = () => {
  const styles = useStyles();
  return (
    <Svg width={120} height={76} style={[styles.coins]}>
      {[
        [18, 22, 11],
        [52, 54, 14],
        [84, 16, 9],
        [106, 48, 11],
      ].map(([x, y, size = 0]) => (
        <G key={x}>
          <Circle cx={x} cy={y} r={size} fill={styles.coin.color} />
          <Circle cx={x} cy={y} r={size - 3} stroke={styles.edge.color} strokeWidth={1.5} fill="none" />
        </G>
      ))}
      <Path d="M4 62V72M30 4V12M70 34V44" stroke={styles.coin.color} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
};

/**
 * A banner on the home screen. A press opens a game. The banner reports a view each time the home screen comes to the
 * front.
 */
export const GamificationBanner = ({ screenName = '' }: { screenName?: string }) => {
  const styles = useStyles();
  const game = gameFor(useSelector(storeServiceStatusesSlice.selectors.qrphCount));
  const currentScreen = useSelector(screensHistorySlice.selectors.currentScreen);
  const [startTime] = useState(getCurrentTime);
  const about = {
    banner_name: customBannerIds.BINGO,
    current_screen_name: screenName,
    section: sections.GAMIFICATION,
  };
  useEffect(() => {
    if (currentScreen !== home) return;
    view_banner({ parameters: about });
    callTTIEvent({
      startTimeToInteractionKey: storageKeys.TTI_START_MERCHANT_SELECTION,
      startTime,
      componentName: ttiComponentNames.MERCHANT_SELECTION.gameBanner,
      current_screen_name: screenName,
      previousScreenName: home,
    });
  }, [currentScreen]);

  const play = () => {
    click_banner({ parameters: about });
    navigate('OpenHyperLinkInApp', {
      urlToNavigate: gameAddress(game),
      showHeader: true,
      headerText: game.title,
      customHeaderStyles: headerStyles,
      customHeaderTitleStyles: titleStyles,
      isSideways: true,
      onLeftIconPress: reportExit,
      onNavigationStateChange: ({ url }) => isRedirect(url, game) && navigateToQrphEducation(),
    });
  };
  return (
    <ZTButton buttonStyles={styles.banner} onPress={play} buttonTestID="game-banner">
      <Coins />
      <Text style={styles.name} numberOfLines={2} maxFontSizeMultiplier={1.5}>
        {game.title}
      </Text>
      <View style={styles.pill}>
        <Text style={styles.label} numberOfLines={1} maxFontSizeMultiplier={1.1}>
          {texts.PLAY_NOW}
        </Text>
      </View>
    </ZTButton>
  );
};

const useStyles = createStyles((theme) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    height: 76,
    paddingLeft: 14,
    backgroundColor: theme.accentDark,
  },
  coins: { position: 'absolute', left: '36%' },
  coin: { color: theme.warningBase },
  edge: { color: theme.darkWarning },
  name: { ...Typography.boldText, width: '36%', fontSize: 17, lineHeight: 22, color: theme.colorBGTextHigh },
  pill: {
    position: 'absolute',
    top: 19,
    right: 12,
    alignItems: 'center',
    justifyContent: 'center',
    width: '33%',
    height: 38,
    borderWidth: 3,
    borderRadius: 19,
    borderColor: theme.primaryBase,
    backgroundColor: theme.surface,
  },
  label: { ...Typography.boldText, ...TextSize.row, textTransform: 'uppercase', color: theme.textHigh },
}));
