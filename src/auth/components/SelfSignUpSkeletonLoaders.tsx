import { ZTRectContentLoader } from '@/ui/components/ZTRectContentLoader';

/** The shape of the three channels while they load. */
export const SelfSignUpSkeletonLoaders = () => <ZTRectContentLoader itemHeight={70} borderRadius={12} speed={1} />;
