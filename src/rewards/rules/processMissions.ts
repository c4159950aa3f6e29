import { SPIN_THE_WHEEL } from '@/contract/missions';
import { MISSION_TYPES } from '@/contract/promotions';
import { removeTangoZulu } from '@/core/values/dates';
import { parseJSONObjectString, toJSONStringify } from '@/core/values/json';
import { unifyForm } from '@/core/values/unifyForms';
import type { Mission } from './missions';

interface Reward {
  rewardName?: string;
  rewardDescription?: string;
  rewardImage?: string;
  value?: string;
  rewardType?: string;
  rewardMeta?: string;
  buttonLabel?: string;
}

/** A store's progress in a mission, as the service sends it. */
export interface StoreMission {
  id: string;
  priority?: number;
  earnedPoints?: number | null;
  targetPoints?: number | null;
  status: string;
  rawDueDate?: string | null;
  rawCreatedAt?: string | null;
  rawStartDate?: string | null;
  mission?: {
    name?: string;
    slug?: string;
    details?: string;
    description?: string;
    image?: string;
    redirect?: string;
    forTierUp?: boolean;
    metric?: string;
    meta?: string | null;
    classification?: string | null;
    userLimit?: number | null;
    isFullyClaimed?: boolean | null;
    reward?: Reward | null;
    rewardOptions?: readonly { id?: string; name?: string; image?: string; meta?: string }[] | null;
  } | null;
}

interface Marks {
  is_checklist_mission: boolean;
  checklist_mission_banner: string;
  spin_popup_trigger: string;
}

interface Rebate {
  rebate_type: string;
  rebate_percent: number;
  rebate_amount: number;
}

/** These metrics count sales and payments of the e-services. */
const ofServices = /^(TELCO|BILLS|WALLETS)_/;

const processMission = ({ id, priority, status, mission, ...progress }: StoreMission): Mission => {
  const { reward, rewardOptions, forTierUp, ...about } = mission ?? {};
  const { rewardMeta, ...prize } = reward ?? {};
  const marks = parseJSONObjectString<Marks>(about.meta, unifyForm);
  const rebate = parseJSONObjectString<Rebate>(rewardMeta);
  return {
    ...about,
    ...prize,
    id,
    priority,
    status,
    name: about.name ?? '',
    slug: about.slug ?? '',
    dueDate: removeTangoZulu(progress.rawDueDate),
    createdAt: removeTangoZulu(progress.rawCreatedAt),
    startDate: removeTangoZulu(progress.rawStartDate),
    forTierUp: forTierUp ? 1 : 0,
    earnedPoints: progress.earnedPoints ?? 0,
    targetPoints: progress.targetPoints ?? 0,
    rewardName: prize.rewardName ?? '',
    rewardOptions: toJSONStringify(rewardOptions ?? []),
    meta: about.meta ?? '',
    // Services have their own names for wheels and for missions of the e-services. So go by what all of them send.
    metric: marks.spin_popup_trigger ? SPIN_THE_WHEEL : about.metric,
    classification: ofServices.test(about.metric ?? '') ? MISSION_TYPES.EServices : (about.classification ?? ''),
    userLimit: about.userLimit ?? 0,
    isFullyClaimed: about.isFullyClaimed ?? false,
    rewardData: {
      rebateType: rebate.rebate_type,
      rebatePercent: rebate.rebate_percent,
      rebateAbsolute: rebate.rebate_amount,
    },
    isCheckListMission: marks.is_checklist_mission ?? false,
    checkListMissionBanner: marks.checklist_mission_banner ?? '',
    buttonLabel: prize.buttonLabel ?? '',
  };
};

export const processMissions = (collection: readonly StoreMission[]) => collection.map(processMission);
