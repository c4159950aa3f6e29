import { createTexts } from '@/core/texts';

export const texts = createTexts({
  GO: ['Tara', 'Go'],
  MISSION_COMPLETED: ['Kumpleto na ang mission mo!', 'Mission completed!'],
  NA_LANG: ['na lang', 'to go'],
  UNTIL: [(day: string) => `Hanggang ${day}`, (day: string) => `Until ${day}`],
  FROM: [(day: string) => `Simula ${day}`, (day: string) => `From ${day}`],
  OF: [(done: string, all: string) => `${done} sa ${all}`, (done: string, all: string) => `${done} of ${all}`],
});
