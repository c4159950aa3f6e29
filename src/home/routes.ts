import type { StartTime } from '@/core/routes';

declare module '@/core/routes' {
  interface Screens {
    ProductHome: { ttiTimeStart?: StartTime };
  }
}
