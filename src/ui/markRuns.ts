import { getTextIndices, removeAsterisksFromString, reverseFlatMap } from '@/core/values/textHelpers';

interface Run {
  text: string;
  isMarked: boolean;
}

/**
 * Splits a text into plain and marked parts, and removes the asterisks. In "Pay *right now* or later", the words "right
 * now" are marked. In "Pay *now or later", the second asterisk is missing, so only the word "now" is marked.
 */
export const markRuns = (copy: string): Run[] => {
  const pairs = reverseFlatMap(getTextIndices(copy, '*'));
  const runs: Run[] = [];
  let position = 0;
  for (const word of copy.match(/[^ ]+ ?| /g) ?? []) {
    const isMarked = word.includes('*') || pairs.some(([start = 0, end = 0]) => start < position && position < end);
    const text = isMarked ? removeAsterisksFromString(word) : word;
    const last = runs.at(-1);
    if (last?.isMarked === isMarked) last.text += text;
    else runs.push({ text, isMarked });
    position += word.length;
  }
  return runs;
};
