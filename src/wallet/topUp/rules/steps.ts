import type { TopUpOption } from '@/contract/records/topUp';

type Instructions = Partial<Pick<TopUpOption, 'instructions1' | 'instructions2'>>;

export const splitSteps = (text = '') => (text ? text.split('||') : []);

/** All steps of a way to top up, in their order. */
export const getSteps = ({ instructions1, instructions2 }: Instructions = {}) => [
  ...splitSteps(instructions1),
  ...splitSteps(instructions2),
];
