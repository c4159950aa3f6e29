import { useNextTier } from '@/account/components/tier/useNextTier';
import { AccountOption, type AccountOptionProps } from './AccountOption';

/** Shows the store's tier, and leads to the next one. */
export const VerifyAccount = (option: AccountOptionProps) => {
  const { name, next, open, loading, leave } = useNextTier();
  return (
    <AccountOption
      {...option}
      subTitle={next ? `${name} -> ${next}` : name}
      handlePress={open}
      loading={loading}
      onLeaveWait={leave}
    />
  );
};
