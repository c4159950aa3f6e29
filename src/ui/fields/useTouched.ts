import { useState } from 'react';

/** Whether a field was ever in use or filled. Until then it shows no hints and no colours of a mistake. */
export const useTouched = (isInUse: boolean) => {
  const [wasTouched, setTouched] = useState(isInUse);
  if (isInUse && !wasTouched) setTouched(true);
  return wasTouched || isInUse;
};
