import { useEffect, useRef, useState } from 'react';
import { screenHistory } from '@/analytics/screenHistory';
import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import { read } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import type { Mission } from '@/rewards/rules/missions';
import { completeSpin, turnMission, type WonReward } from '@/rewards/wheel/requests/turnMission';
import { PRIZE_DURATION, SPIN_DURATION, SPIN_STEPS, type SpinStep } from '@/rewards/wheel/rules/spinWheelConstants';
import type { RewardOption } from '@/rewards/wheel/rules/wheel';
import { refusalOf } from '@/services/requests/requestFailure';
import { setAllVouchersTTIs } from '@/vouchers/components/setAllVouchersTTIs';

const { OrderDashBoardActivity, AllVouchersActivity, MissionDetailsActivity } = screenNames;

/** After a spin, opens the screen under the wheel again, because the prize may change what that screen shows. */
const showAgain = (mission: Mission) => {
  const { currentScreen } = screenHistory();
  if (currentScreen === OrderDashBoardActivity) {
    navigate('Products', {
      screen: 'ProductCategories',
      params: { merchant: read(activeMerchantSlice.selectors.merchant) ?? undefined },
    });
  }
  if (currentScreen === MissionDetailsActivity) navigate('MissionDetails', { mission });
  if (currentScreen !== AllVouchersActivity) return;
  setAllVouchersTTIs();
  navigate('AllVouchers', { screenName: AllVouchersActivity });
};

interface Spin {
  step: SpinStep;
  reward?: WonReward;
  /** The index of the slice with the prize. The wheel turns to this slice. */
  prizeIndex?: number;
  /** True if the wheel has stopped and the prize blinks. */
  isFinished?: true;
  /** Why the service has refused the spin. */
  refusal?: string;
}

/**
 * Runs one wheel from the spin to the prize. If the owner closes the wheel during the spin, the mission still counts as
 * completed.
 */
export const useSpin = (mission: Mission, options: readonly RewardOption[]) => {
  const [spin, setSpin] = useState<Spin>({ step: SPIN_STEPS.ONE });
  const { pending, waitFor } = usePending();
  const isGone = useRef(false);
  const untold = useRef<WonReward>(undefined);
  const isHurried = useRef(false);

  const tell = () => {
    const reward = untold.current;
    untold.current = undefined;
    if (reward) showAgain(completeSpin(mission, reward));
  };
  const showPrize = () => {
    setSpin((now) => ({ ...now, step: SPIN_STEPS.TWO }));
    tell();
  };
  const isTurning = spin.step === SPIN_STEPS.ONE && spin.prizeIndex !== undefined;
  useEffect(() => {
    if (!isTurning) return;
    const stop = setTimeout(() => setSpin((now) => ({ ...now, isFinished: true })), SPIN_DURATION);
    const end = setTimeout(showPrize, SPIN_DURATION + PRIZE_DURATION);
    return () => {
      clearTimeout(stop);
      clearTimeout(end);
    };
  }, [isTurning]);
  useEffect(
    () => () => {
      isGone.current = true;
      tell();
    },
    [],
  );

  const start = () =>
    waitFor('spin', async () => {
      isHurried.current = false;
      setSpin({ step: SPIN_STEPS.ONE });
      let refusal: string | undefined;
      const reward = await turnMission(mission).catch((failure) => {
        refusal = refusalOf(failure);
        return undefined;
      });
      const prizeIndex = options.findIndex(({ id }) => id === reward?.id);
      if (prizeIndex >= 0) untold.current = reward;
      if (isGone.current) return tell();
      // Show an error if the service sent no prize. Turn the wheel only if the prize is on it.
      if (!reward) setSpin({ step: SPIN_STEPS.ERROR, refusal });
      else if (prizeIndex >= 0) {
        setSpin({ step: SPIN_STEPS.ONE, reward, prizeIndex });
        if (isHurried.current) showPrize();
      }
    });
  const isSpinning = pending !== '' || isTurning;
  /**
   * Call this when the owner wants to close the wheel. It returns true if the wheel must stay open to show the prize
   * first.
   */
  const hurry = () => {
    if (!isSpinning || isHurried.current) return false;
    isHurried.current = true;
    if (isTurning) showPrize();
    return true;
  };
  return { ...spin, isSpinning, start, hurry };
};
