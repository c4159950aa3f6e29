import { usePending } from '@/core/usePending';
import { tellFailure } from './tellFailure';

/**
 * What has to be known before a press leads on. The answer, or why there is none, is for an owner who still waits for it:
 * whoever has opened another screen, or has left the wait by `leave`, stays where they are.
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
