import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { click_banner, view_banner } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import type { Nudge } from '@/checkout/requests/useGetNextActionNudge';
import { MISSION_TYPES, VOUCHER_TAB_KEYS } from '@/contract/promotions';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { redirect } from '@/core/links';
import { isEmpty } from '@/core/values/isEmpty';
import { tokaraRoundedDown } from '@/core/values/money';
import { NextActionNudge } from '@/messages/components/nudge/NextActionNudge';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import { getBlockMission } from '@/rewards/rules/missionTests';
import {
  getEserviceNudgeEventParams,
  getEservNudgeData,
  getTransactionStatusScreenColors,
} from '@/rewards/rules/nudges';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { openSuperDeals } from '@/vouchers/components/openSuperDeals';
import { openTopUp } from '@/wallet/components/openTopUp';
import { EarningsHeader } from './EarningsHeader';
import { openServicesHistory } from './waysOn';

interface EserviceNudgeProps {
  /** The text about the earnings of the payment. */
  header: string;
  onPress?: () => void;
  /** Gets `true` if the nudge shows a next step of its own. The screen then hides its buttons. */
  onNextAction: (isShown: boolean) => void;
  status?: string;
  mainContainerStyles?: StyleProp<ViewStyle>;
  useCase?: string;
  isFromRiskAuth?: boolean;
  nextActionNudgeDetails: {
    nextActionNudgeLocation?: string;
    nextActionNudge: Nudge;
    screen: string;
  };
}

const { SUCCESSFUL, PROCESSING } = TRANSACTION_STATUS;

/** The progress of a mission, in percent. */
const progressOf = ({ earnedPoints = 0, targetPoints = 0 }: { earnedPoints?: number; targetPoints?: number }) =>
  earnedPoints < targetPoints ? Math.floor((earnedPoints / targetPoints) * 100) : 100;

/** Stands below the result of a payment. It shows what the payment earns, and what the owner can do next. */
export const EserviceNudge = ({
  header,
  onPress,
  onNextAction,
  status = '',
  mainContainerStyles,
  useCase = '',
  isFromRiskAuth = false,
  nextActionNudgeDetails,
}: EserviceNudgeProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const points = useLoadedCoins();
  const { missions, recentlyCompletedMission } = useSelector(missionsSlice.selectors.all);
  const isCompleted = !isEmpty(recentlyCompletedMission);
  const mission = isCompleted
    ? recentlyCompletedMission
    : getBlockMission({ missions, missionType: MISSION_TYPES.EServices });
  const nudge = getEservNudgeData({
    header,
    status,
    isFromRiskAuth,
    mission,
    recentlyCompletedMission,
    // Until the coins are known, don't say that they are running low.
    tokara: points === undefined ? Number.POSITIVE_INFINITY : tokaraRoundedDown(points),
  });
  const { showInsufficientWallet, showProgressBar, subHeader, buttonText } = nudge;

  const { nextActionNudgeLocation, nextActionNudge, screen } = nextActionNudgeDetails;
  const { other_variables: variables, ...tool } = nextActionNudge;
  const hasNextAction =
    !showInsufficientWallet &&
    !showProgressBar &&
    !subHeader &&
    nextActionNudgeLocation !== undefined &&
    !isEmpty(variables);

  const report = (send: typeof view_banner) => {
    const { currentScreen } = screenHistory();
    const missionCompleted = isCompleted;
    const event = { showInsufficientWallet, showProgressBar, useCase, currentScreen, missionCompleted };
    const parameters = getEserviceNudgeEventParams(event);
    if (parameters) send({ parameters });
  };
  useEffect(() => report(view_banner), [isCompleted]);

  const isShown = status === SUCCESSFUL || status === PROCESSING;
  // Only a link replaces the buttons. A question may be gone, because the owner has answered it before.
  const leadsOn = isShown && hasNextAction && variables?.next_action_nudge_type === 'REDIRECT';
  useEffect(() => onNextAction(leadsOn), [leadsOn]);
  if (!isShown || !(nudge.header || subHeader || hasNextAction)) return null;

  const onPressNudge = () => {
    report(click_banner);
    if (showInsufficientWallet) return openTopUp();
    if (showProgressBar && isCompleted) return openSuperDeals(VOUCHER_TAB_KEYS.ALL);
    if (showProgressBar) return redirect({ redirect_to: mission.redirect });
    if (status === PROCESSING && isFromRiskAuth) return openServicesHistory();
    onPress?.();
  };
  const { gradientStartColor, gradientEndColor } = getTransactionStatusScreenColors(status, theme);
  const gradient = [gradientStartColor, gradientEndColor] as const;
  return (
    <TouchableOpacity
      style={[styles.card, mainContainerStyles]}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={onPressNudge}
      testID="service-nudge"
    >
      {nudge.header ? <EarningsHeader text={nudge.header} status={status} /> : null}
      {showInsufficientWallet && <ZTIcons icon={illustrationNames.BRIVO_WALLET_INSUFFICIENT} width={120} height={76} />}
      {showProgressBar && (
        <View style={styles.progress}>
          <View style={styles.track}>
            <LinearGradient colors={gradient} style={[styles.filled, { width: `${progressOf(mission)}%` }]} />
          </View>
          <FAIcon icon="gift" size={16} color={styles.target.color} />
        </View>
      )}
      {subHeader ? <Text style={styles.text}>{subHeader}</Text> : null}
      {buttonText ? (
        <LinearGradient colors={gradient} style={styles.strip}>
          <Text style={styles.button}>{buttonText}</Text>
        </LinearGradient>
      ) : null}
      {hasNextAction && (
        <NextActionNudge
          nextActionOtherVariables={variables}
          nextActionNudgeObject={tool}
          screenName={screen}
          showUpdatedUI
          updateUIDetails={{ gradientStartColor, gradientEndColor }}
        />
      )}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), alignItems: 'center', gap: 8, padding: 12, overflow: 'hidden' },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '100%' },
  track: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: theme.highlight },
  filled: { height: 6 },
  target: { color: theme.warningText },
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  strip: { alignSelf: 'stretch', marginBottom: -12, marginHorizontal: -12, padding: 12 },
  button: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'center', color: theme.colorBGTextHigh },
}));
