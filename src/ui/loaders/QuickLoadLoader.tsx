import { ZTRectContentLoader } from './ZTRectContentLoader';

/** A row of provider logos to come. */
export const QuickLoadLoader = () => (
  <ZTRectContentLoader direction="row" totalItems={6} itemWidth={48} itemHeight={56} borderRadius={6} />
);
