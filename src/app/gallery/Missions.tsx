import { View } from 'react-native';
import { MISSION_METRICS, SPIN_THE_WHEEL } from '@/contract/missions';
import { VoucherSource } from '@/contract/promotions';
import { Mission } from '@/rewards/components/Mission';
import { CartBonusMissionBlockTitle } from '@/rewards/missions/components/CartBonusMissionBlockTitle';
import { TitleWithIcon } from '@/rewards/missions/components/TitleWithIcon';
import { processMissions, type StoreMission } from '@/rewards/rules/processMissions';
import { Wheel } from '@/rewards/wheel/components/Wheel';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const about = {
  name: 'Magbenta ng load nang 5 beses',
  description: 'Isang case ng Sodali Cola para sa tindahan mo',
  metric: MISSION_METRICS.TELCO_COUNT,
  redirect: 'storeline://open/services-telco',
  reward: { value: 'Freebie' },
};
const usual: StoreMission = {
  id: 'open',
  status: 'IN_PROGRESS',
  earnedPoints: 3,
  targetPoints: 5,
  rawStartDate: '2026-01-01T00:00:00Z',
  rawDueDate: '2027-06-30T15:59:59Z',
  mission: about,
};
const missions = processMissions([
  usual,
  { ...usual, id: 'soon', rawStartDate: '2099-01-01T00:00:00Z' },
  { ...usual, id: 'completed', status: 'COMPLETED', earnedPoints: 5 },
  { ...usual, id: 'claimed', status: 'COMPLETED', mission: { ...about, isFullyClaimed: true } },
  { ...usual, id: 'wheel', mission: { ...about, name: 'Roleta', metric: SPIN_THE_WHEEL } },
]);
const prizes = ['₱5 Tokara', '₱50 voucher', 'Sa susunod', '₱20 Tokara', 'Freebie'].map((name) => ({ id: name, name }));

/** Missions in their different looks, and the prize wheel. */
export const Missions = () => {
  const theme = useTheme();
  return (
    <>
      {[VoucherSource.ALL, VoucherSource.HOME].map((source) => (
        <Sample key={source} name={`Mission, ${source}`}>
          <View style={{ gap: 8 }}>
            {missions.map((mission, index) => (
              <Mission key={mission.id} mission={mission} index={index} source={source} />
            ))}
          </View>
        </Sample>
      ))}
      <Sample name="Wheel">
        <Wheel rewardOptions={prizes} wheelSize={300} isFinished={false} />
      </Sample>
      <Sample name="TitleWithIcon, CartBonusMissionBlockTitle">
        <View style={{ padding: 12, backgroundColor: theme.accentDark }}>
          <TitleWithIcon label="Kumita ng {icon} cashback sa bawat load" />
          <CartBonusMissionBlockTitle isTargetReached={false} />
          <CartBonusMissionBlockTitle isTargetReached />
        </View>
      </Sample>
    </>
  );
};
