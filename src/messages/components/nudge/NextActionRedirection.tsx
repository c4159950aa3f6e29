import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useEffectEvent } from 'use-effect-event';
import { useClickCRMBanner, view_CRM_banner } from '@/analytics/events/promotions';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { customBannerIds } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { redirect } from '@/core/links';
import { useFocusCheck } from '@/core/screenFocus';
import { texts } from '@/messages/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { BannerImage } from './BannerImage';

interface NextActionRedirectionProps {
  bannerImage?: string;
  bodyText?: string;
  defaultCTAText?: string;
  /** The link that the card opens. */
  redirectionTO?: string;
  /** Opens the link by itself after a countdown. */
  autoRedirect?: boolean;
  /** The name of the place that the link opens. The countdown shows this name. */
  redirectionLocation?: string;
  nextActionNudge: MarketingToolRecord;
  screenName?: string;
  customStyles?: StyleProp<ViewStyle>;
  showUpdatedUI?: boolean;
  updateUIDetails?: { gradientStartColor?: string; gradientEndColor?: string };
}

const second = 1000;
const countdown = 5;

/** A card that opens its link after a press, or by itself if the owner stays on its screen. */
export const NextActionRedirection = ({
  bannerImage,
  bodyText = '',
  defaultCTAText = '',
  redirectionTO = '',
  autoRedirect = false,
  redirectionLocation = '',
  nextActionNudge,
  screenName = '',
  customStyles,
  showUpdatedUI = false,
  updateUIDetails = {},
}: NextActionRedirectionProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const { runClickCRMBannerEvent } = useClickCRMBanner();
  const { runViewCRMBannerEvent } = view_CRM_banner();
  const currentScreen = useSelector(screensHistorySlice.selectors.currentScreen);
  const [seconds, setSeconds] = useState(-1);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const isViewed = useRef(false);
  const isFocused = useFocusCheck();

  const host = screenName || screenNames.OrderCompleteActivity;
  const banner = {
    banner_id: nextActionNudge.name ?? '',
    current_screen_name: host,
    otherParams: { banner_type: customBannerIds.NEXT_ACTION_REDIRECTION, current_screen_name: host },
  };
  const follow = () => {
    redirect({ redirect_to: redirectionTO });
    runClickCRMBannerEvent(banner);
  };

  const followByItself = useEffectEvent(follow);
  const isInFront = useEffectEvent(isFocused);
  const stopCountdown = () => {
    clearInterval(timer.current);
    setSeconds(-1);
  };
  useEffect(() => {
    if (!autoRedirect) return;
    let left = countdown;
    const first = setTimeout(() => {
      if (!isInFront()) return;
      setSeconds(left);
      timer.current = setInterval(() => {
        if (left > 0) return setSeconds(--left);
        stopCountdown();
        // A web page over this screen doesn't change `currentScreen`.
        if (isInFront()) followByItself();
      }, second);
    }, second);
    return () => {
      clearTimeout(first);
      stopCountdown();
    };
  }, [autoRedirect]);

  const tellViewed = useEffectEvent(() => {
    if (isViewed.current || !String(currentScreen).includes(host)) return;
    isViewed.current = true;
    runViewCRMBannerEvent(banner);
  });
  useEffect(() => {
    tellViewed();
    return stopCountdown;
  }, [currentScreen]);

  const { gradientStartColor = theme.primaryBase, gradientEndColor = theme.primaryBase } = updateUIDetails;
  const gradient = {
    colors: [gradientStartColor, gradientEndColor] as const,
    start: { x: 0, y: 0 },
    end: { x: 1, y: 0 },
  };
  const isCounting = seconds >= 0;
  const progress = `${((countdown - seconds) / countdown) * 100}%` as const;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.card, customStyles]}
      onPress={follow}
      testID="next-action"
    >
      <BannerImage bannerImage={bannerImage} />
      {bodyText && !showUpdatedUI ? <Text style={styles.text}>{bodyText}</Text> : null}
      <View style={styles.bar}>
        <LinearGradient {...gradient} style={[StyleSheet.absoluteFill, isCounting && styles.faint]} />
        {isCounting ? <LinearGradient {...gradient} style={[styles.progress, { width: progress }]} /> : null}
        <Text style={styles.action}>
          {isCounting
            ? `${texts.YOU_BE_TAKEN_TO} ${texts.destinationIn(redirectionLocation, seconds)}`
            : defaultCTAText}
        </Text>
        <FAIcon icon={iconNames.RIGHT_ARROW} size={10} color={theme.colorBGTextHigh} />
      </View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    alignSelf: 'center',
    width: '90%',
    borderWidth: 1,
    borderRadius: 16,
    overflow: 'hidden',
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  text: { ...Typography.regularText, padding: 12, ...TextSize.row, color: theme.textHigh },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 48, padding: 8 },
  faint: { opacity: 0.5 },
  progress: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  action: { ...Typography.semiBoldText, flexShrink: 1, fontSize: 12, lineHeight: 16, color: theme.colorBGTextHigh },
}));
