import { useNextTier } from '@/account/components/tier/useNextTier';
import { AccountOption, type AccountOptionProps } from './AccountOption';

/** A row with the store's tier. A press opens the next step towards a higher tier. */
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
