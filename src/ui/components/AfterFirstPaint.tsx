import { type ReactNode, useEffect, useState } from 'react';
import { afterPaint } from '@/platform/idle';

/** False while the component is drawn for the first time. */
export const useIsPainted = () => {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => setPainted(true)), []);
  return isPainted;
};

/** Lets the owner see first what stands above it. */
export const AfterFirstPaint = ({ children }: { children: ReactNode }) => (useIsPainted() ? children : null);
