import { useNextTier } from '@/account/components/tier/useNextTier';
import { AccountOption, type AccountOptionProps } from './AccountOption';

/** From the store's tier to the next one. */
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
