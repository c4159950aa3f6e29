import { useEffect } from 'react';
import { features } from '@/app/features';
import type { Feature, StartUpSteps } from '@/core/feature';

interface Props {
  steps: Partial<StartUpSteps>;
}

const StepSource = ({ useSteps, steps }: Props & { useSteps: NonNullable<Feature['useStartUp']> }) => {
  const given = useSteps();
  useEffect(() => {
    Object.assign(steps, given);
  });
  return null;
};

const hooks = features.flatMap(({ useStartUp }) => useStartUp ?? []);

/** Keeps the features' start-up steps at hand. Each source redraws by itself when its requests change. */
export const StepSources = ({ steps }: Props) =>
  hooks.map((useSteps, index) => <StepSource key={index} useSteps={useSteps} steps={steps} />);
