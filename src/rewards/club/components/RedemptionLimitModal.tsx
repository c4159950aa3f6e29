import { popUpNames } from '@/contract/names/analyticsNames';
import { getShortPesos } from '@/core/values/money';
import type { ExceededLimit } from '@/rewards/club/rules/limits';
import { texts } from '@/rewards/club/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { MiraboModal } from './MiraboModal';

const words = {
  SUKI: { title: texts.REDEMPTION_MODAL_SUKI_TITLE, description: texts.REDEMPTION_MODAL_SUKI_DESC },
  STORE: { title: texts.REDEMPTION_MODAL_STORE_TITLE, description: texts.REDEMPTION_MODAL_STORE_DESC },
  EXTERNAL: { title: texts.REDEMPTION_MODAL_EXTERNAL_TITLE, description: texts.REDEMPTION_MODAL_EXTERNAL_DESC },
};

interface RedemptionLimitModalProps {
  visible: boolean;
  limit?: ExceededLimit;
  screenName: string;
  handleButtonPress: () => void;
}

/** Tells the owner that a promo is above a limit, and how much the store can still give. */
export const RedemptionLimitModal = ({ visible, limit, screenName, handleButtonPress }: RedemptionLimitModalProps) => {
  if (!limit) return null;
  const { title, description } = words[limit.kind];
  return (
    <MiraboModal
      visible={visible}
      screenName={screenName}
      popUpName={popUpNames.MiraboLimitReached}
      icon={illustrationNames.PROMO_LIMIT}
      title={title(getShortPesos(limit.left))}
      description={description}
      handleOnPress={handleButtonPress}
    />
  );
};
