import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ShipperTopUpOffer } from '@/checkout/components/topUp/ShipperTopUpOffer';
import { TokaraInput } from '@/checkout/components/topUp/TokaraInput';
import type { ShipperTopUp } from '@/checkout/components/topUp/useShipperTopUp';
import { type Nudge, useGetNextActionNudge } from '@/checkout/requests/useGetNextActionNudge';
import { screenNames } from '@/contract/names/screenNames';
import { NextActionNudge } from '@/messages/components/nudge/NextActionNudge';
import { CompletedMission } from '@/rewards/components/CompletedMission';
import { waitForMissions } from '@/rewards/requests/missions';
import { useLoad } from '@/services/requests/useLoad';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';

interface NextStepProps {
  topUp: ShipperTopUp;
  hasRider: boolean;
}

const Proposal = ({ topUp, hasRider, nudge }: NextStepProps & { nudge: Nudge }) => {
  const { other_variables: settings = {}, ...tool } = nudge;
  if (settings.next_action_nudge_type === 'TOKARA_TOP_UP') {
    return topUp.isMade || !hasRider ? null : (
      <TokaraInput
        bannerImage={settings.next_action_nudge_banner_image}
        onRequestTopUp={topUp.onRequestTopUp}
        onFocus={topUp.begin}
        isLoading={topUp.isRequesting}
        nextActionNudge={tool}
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
          nextActionNudgeObject={tool}
          screenName={screenNames.OrderCompleteActivity}
        />
      )}
      {hasRider && <ShipperTopUpOffer topUp={topUp} />}
    </>
  );
};

/**
 * Shown after an order: a completed mission, a next step, an offer to buy coins from the rider, and `children`. All
 * parts appear together, so that nothing moves under the owner's finger.
 */
export const NextStep = ({ children, ...props }: NextStepProps & { children?: ReactNode }) => {
  const { nextActionNudge, loadingNextAction } = useGetNextActionNudge(screenNames.OrderCompleteActivity);
  const missions = useLoad(waitForMissions);
  return (
    <ReservedRoom name="after an order" isLate={loadingNextAction || missions.status === 'loading'} usualHeight={72}>
      <View style={styles.parts}>
        <CompletedMission />
        <Proposal {...props} nudge={nextActionNudge} />
        {children}
      </View>
    </ReservedRoom>
  );
};

const styles = { parts: { gap: 8 } };
