import { useState } from 'react';

/** Whether the field has ever been used or filled. Until then it shows no hints and no error colours. */
export const useTouched = (isInUse: boolean) => {
  const [wasTouched, setTouched] = useState(isInUse);
  if (isInUse && !wasTouched) setTouched(true);
  return wasTouched || isInUse;
};
