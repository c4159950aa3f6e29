import { createTexts } from '@/core/texts';

export const texts = createTexts({
  GO: ['Tara', 'Go'],
  OF: [(done: number, all: number) => `${done} sa ${all}`, (done: number, all: number) => `${done} of ${all}`],
});
