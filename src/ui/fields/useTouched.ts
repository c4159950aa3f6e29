import { useState } from 'react';

/** True once the field has been used or filled. Before that, it shows no hints and no error colours. */
export const useTouched = (isInUse: boolean) => {
  const [wasTouched, setTouched] = useState(isInUse);
  if (isInUse && !wasTouched) setTouched(true);
  return wasTouched || isInUse;
};
