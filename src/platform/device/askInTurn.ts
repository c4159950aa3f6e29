import { AppState } from 'react-native';

let earlier: Promise<unknown> = Promise.resolve();

/** Waits until no question can be open any more. While one is open, the app is in the background. */
const untilClosed = async () => {
  do await new Promise((resolve) => setTimeout(resolve, 3000));
  while (AppState.currentState === 'background');
};

/**
 * Asks the owner for a permission when all earlier questions are answered. Android shows only one question at a time. It
 * drops a second one, and the app doesn't get the answer to the first one either. If Android has ended the app's window
 * during a question, its answer never comes, so the next question doesn't wait for it.
 */
export const askInTurn = <Answer>(ask: () => Promise<Answer>): Promise<Answer> => {
  const answer = earlier.then(() => ask());
  earlier = Promise.race([answer.catch(() => {}), earlier.then(untilClosed)]);
  return answer;
};
