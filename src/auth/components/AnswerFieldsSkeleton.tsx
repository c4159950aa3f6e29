import { useWindowDimensions } from 'react-native';
import { ZTRectContentLoader } from '@/ui/loaders/ZTRectContentLoader';

export const AnswerFieldsSkeleton = () => (
  <ZTRectContentLoader
    totalItems={2}
    itemWidth={useWindowDimensions().width - 40}
    itemHeight={60}
    borderRadius={16}
    containerStyles={{ gap: 40, paddingTop: 20 }}
  />
);
