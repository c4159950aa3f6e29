import { whenOwnerIsBack } from './turns';

/** In milliseconds, from each answer to the next question. */
export const shortestPause = 5000;

/**
 * Asks again and again until there is an answer, and then calls `onKnown`. It pauses while the app is in the background.
 * The returned function ends this earlier. Use it while a bank's page is open, because browsers hide the address of
 * another site's page from the app.
 */
export const askUntilKnown = <Answer>(
  ask: () => Promise<Answer | undefined>,
  onKnown: (answer: Answer) => void,
  pause = () => shortestPause,
) => {
  let isOver = false;
  const next = async () => {
    await whenOwnerIsBack();
    if (isOver) return;
    const answer = await ask().catch(() => undefined);
    if (isOver) return;
    if (answer === undefined) timer = setTimeout(next, pause());
    else onKnown(answer);
  };
  let timer = setTimeout(next, pause());
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
};
