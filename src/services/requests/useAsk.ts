import { usePending } from '@/core/usePending';
import { tellFailure } from './tellFailure';

/**
 * Loads something that the app needs before a press can open the next screen. The answer, or the reason for a failure,
 * only counts while the owner is still waiting. If the owner has opened another screen or has ended the wait by
 * `leave`, nothing happens.
 */
export const useAsk = () => {
  const { pending, waitFor, leave } = usePending();
  const ask = <Answer>(message: string, load: () => Promise<Answer>, goOn: (answer: Answer) => unknown) =>
    waitFor(message, (isAwaited) =>
      load().then(
        (answer) => isAwaited() && goOn(answer),
        (failure) => isAwaited() && tellFailure(failure),
      ),
    );
  return { pending, ask, leave };
};
