import { ShipperTopUpOffer } from '@/checkout/components/topUp/ShipperTopUpOffer';
import { TokaraInput } from '@/checkout/components/topUp/TokaraInput';
import type { ShipperTopUp } from '@/checkout/components/topUp/useShipperTopUp';
import { useGetNextActionNudge } from '@/checkout/requests/useGetNextActionNudge';
import { screenNames } from '@/contract/names/screenNames';
import { NextActionNudge } from '@/messages/components/nudge/NextActionNudge';
import { ZTRectContentLoader } from '@/ui/loaders/ZTRectContentLoader';

const NextActionNudgeSkeletonLoader = () => <ZTRectContentLoader totalItems={1} itemHeight={72} borderRadius={12} />;

/** After an order, what its owner may do next: what the maker proposes, and coins for cash that the rider collects. */
export const NextStep = ({ topUp, hasRider }: { topUp: ShipperTopUp; hasRider: boolean }) => {
  const { nextActionNudge, loadingNextAction } = useGetNextActionNudge(screenNames.OrderCompleteActivity);
  if (loadingNextAction) return <NextActionNudgeSkeletonLoader />;
  const { other_variables: settings = {}, ...nudge } = nextActionNudge;
  if (settings.next_action_nudge_type === 'TOKARA_TOP_UP') {
    return topUp.isMade || !hasRider ? null : (
      <TokaraInput
        bannerImage={settings.next_action_nudge_banner_image}
        onRequestTopUp={topUp.onRequestTopUp}
        onFocus={topUp.begin}
        isLoading={topUp.isRequesting}
        nextActionNudge={nudge}
      />
    );
  }
  return (
    <>
      {settings.next_action_nudge_type && (
        <NextActionNudge
          nextActionOtherVariables={{
            ...settings,
            next_action_nudge_with_auto_redirect: settings.next_action_nudge_with_auto_redirect && !topUp.hasBegun,
          }}
          nextActionNudgeObject={nudge}
          screenName={screenNames.OrderCompleteActivity}
        />
      )}
      {hasRider && <ShipperTopUpOffer topUp={topUp} />}
    </>
  );
};
