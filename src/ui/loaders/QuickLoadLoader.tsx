import { ZTRectContentLoader } from './ZTRectContentLoader';

/** The skeleton of a row of provider logos. */
export const QuickLoadLoader = () => (
  <ZTRectContentLoader direction="row" totalItems={6} itemWidth={48} itemHeight={56} borderRadius={6} />
);
