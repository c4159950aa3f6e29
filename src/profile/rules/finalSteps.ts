import { type ProfileUpgradeStatus, profileUpgradeStatus } from './profileUpgradeConstants';

const { VERIFIED, SUBMITTED, REJECTED, IN_PROGRESS } = profileUpgradeStatus;

/** The requirements for a store in the order of the progress bar. Finished ones come first. */
export const getStepsProgressBarFinalSteps = <Step extends { status?: ProfileUpgradeStatus }>(
  steps: readonly Step[] = [],
) => {
  const by = (wanted: ProfileUpgradeStatus) => steps.filter(({ status }) => status === wanted);
  return {
    finalSteps: [VERIFIED, SUBMITTED, REJECTED, IN_PROGRESS].flatMap(by),
    verifiedStepsLength: by(VERIFIED).length,
  };
};
