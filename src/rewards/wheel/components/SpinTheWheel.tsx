import { useEffect } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { MissionRewardTypes, SPIN_TRIGGERS } from '@/contract/missions';
import { iconNames } from '@/contract/names/iconNames';
import { VOUCHER_TAB_KEYS } from '@/contract/promotions';
import { appStrings } from '@/core/appStrings';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { redirect } from '@/core/links';
import { dispatch } from '@/core/state/store';
import { parseJSONArrayString } from '@/core/values/json';
import type { Mission } from '@/rewards/rules/missions';
import { findWheel, wheelMetaOf } from '@/rewards/rules/missionTests';
import {
  activeSpinMissionSlice,
  clearActiveSpinMission,
  updateActiveSpinMission,
} from '@/rewards/state/activeSpinMissionSlice';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { shipperTopUpVisibility } from '@/rewards/state/shipperTopUpVisibilitySlice';
import { SPIN_STEPS } from '@/rewards/wheel/rules/spinWheelConstants';
import type { RewardOption } from '@/rewards/wheel/rules/wheel';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { ZTConfetti } from '@/ui/components/ZTConfetti';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTModal } from '@/ui/modals/ZTModal';
import { createStyles } from '@/ui/theme/createStyles';
import { openSuperDeals } from '@/vouchers/components/openSuperDeals';
import { Congratulations } from './Congratulations';
import type { WaysOn } from './RedirectButtons';
import { SpinAgain } from './SpinAgain';
import { Spinner } from './Spinner';
import { useSpin } from './useSpin';

/** In a window that is wider than this, the wheel doesn't get any larger. */
const widest = 480;

const runClickButtonEvent = (label: string) =>
  click_button({
    parameters: {
      'Button Name': label,
      popup_name: 'SpinTheWheelPopUp',
      current_screen_name: screenHistory().currentScreen,
    },
  });

const Sheet = ({ mission, isTopupEnabled }: { mission: Mission; isTopupEnabled: boolean }) => {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const meta = wheelMetaOf(mission);
  const options = parseJSONArrayString<RewardOption>(mission.rewardOptions);
  const { step, reward, refusal, start, hurry, ...spin } = useSpin(mission, options);
  const trigger = meta.spin_popup_trigger ?? '';
  const isPlaceOrderSpinMission = trigger === SPIN_TRIGGERS.PLACE_ORDER;
  const hasTopUp = isPlaceOrderSpinMission && isTopupEnabled;
  const next = useSelector((state: object) => findWheel(missionsSlice.selectors.missions(state), trigger));
  useEffect(() => {
    if (isPlaceOrderSpinMission) start();
  }, []);

  const onClose = () => {
    dispatch(clearActiveSpinMission());
    if (hasTopUp) dispatch(shipperTopUpVisibility(true));
  };
  const close = () => hurry() || onClose();
  const ways: WaysOn = {
    hasTopUp,
    shouldSpinAgain: next !== undefined && next.id !== mission.id,
    onStepReset: () => {
      if (step === SPIN_STEPS.ERROR) start();
      else if (next) dispatch(updateActiveSpinMission({ mission: next, isTopupEnabled }));
    },
    leave: (link) => {
      onClose();
      if (hasTopUp) emitAppEvent(appEventChannels.SHOW_RIDER_TOP_UP);
      else redirect({ redirect_to: link });
    },
    openDeals: () => {
      onClose();
      openSuperDeals(VOUCHER_TAB_KEYS.ALL);
    },
    runClickButtonEvent,
  };
  const hasWon = step === SPIN_STEPS.TWO && reward && reward.type !== MissionRewardTypes.TEXT;
  return (
    <ZTModal onCloseModal={null} onRequestClose={close} wrapperStyles={styles.window}>
      <View style={styles.sheet}>
        <ScrollView contentContainerStyle={{ paddingTop: 28, paddingBottom: 20 + bottom }}>
          {step === SPIN_STEPS.ONE ? (
            <Spinner
              {...spin}
              rewardOptions={options}
              meta={meta}
              wheelSize={Math.min(width, widest) * 0.8}
              isFinished={spin.isFinished ?? false}
              onSpinTheWheel={isPlaceOrderSpinMission ? undefined : start}
            />
          ) : hasWon ? (
            <Congratulations {...ways} reward={reward} />
          ) : (
            <SpinAgain {...ways} reward={reward} refusal={refusal} />
          )}
        </ScrollView>
        <ZTButton
          onPress={close}
          accessibilityLabel={appStrings.CLOSE}
          hitSlop={4}
          buttonStyles={styles.close}
          iconComponent={<FAIcon icon={iconNames.XMARK} size={20} color={styles.sign.color} />}
          buttonTestID="close-wheel-btn"
        />
        <ZTConfetti isVisible={Boolean(hasWon)} />
      </View>
    </ZTModal>
  );
};

/** Shows the prize wheel over the current screen, if a wheel is open. */
export const SpinTheWheel = () => {
  const { isVisible, activeMission, isTopupEnabled } = useSelector(activeSpinMissionSlice.selectors.all);
  return isVisible && activeMission ? (
    <Sheet key={activeMission.id} mission={activeMission} isTopupEnabled={isTopupEnabled} />
  ) : null;
};

const useStyles = createStyles((theme) => ({
  window: { justifyContent: 'flex-end', backgroundColor: theme.alphaBlack },
  sheet: {
    width: '90%',
    maxHeight: '94%',
    overflow: 'hidden',
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: theme.locationPin,
  },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
  },
  sign: { color: theme.colorBGTextHigh },
}));
