import { type ProfileUpgradeStatus, profileUpgradeStatus } from './profileUpgradeConstants';

const { VERIFIED, SUBMITTED, REJECTED, IN_PROGRESS } = profileUpgradeStatus;

/** What a store has to hand in, in the order of the progress bar: what is done comes first. */
export const getStepsProgressBarFinalSteps = <Step extends { status?: ProfileUpgradeStatus }>(
  steps: readonly Step[] = [],
) => {
  const by = (wanted: ProfileUpgradeStatus) => steps.filter(({ status }) => status === wanted);
  return {
    finalSteps: [VERIFIED, SUBMITTED, REJECTED, IN_PROGRESS].flatMap(by),
    verifiedStepsLength: by(VERIFIED).length,
  };
};
