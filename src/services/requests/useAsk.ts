import { usePending } from '@/core/usePending';
import { tellFailure } from './tellFailure';

/**
 * Loads something that the next screen needs, and then calls `goOn`. If the owner has ended the wait or opened another
 * screen, nothing happens.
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
