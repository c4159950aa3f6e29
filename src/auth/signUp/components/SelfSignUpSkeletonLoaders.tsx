import { AuthMethodLoader } from '@/auth/components/AuthMethodLoader';

/** The shape of the three channels while they load. */
export const SelfSignUpSkeletonLoaders = () => <AuthMethodLoader totalItems={3} speed={1} />;
