import { type ComponentType, useEffect, useState } from 'react';
import type { Slots } from '@/core/feature';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { noNetworkToast } from '@/ui/overlays/Toast';

type Props = Slots['TransactionVerification'];

/** Asks the owner to verify a payment that is on hold. The app imports the sheets when they are first needed. */
export const TransactionVerification = (props: Props) => {
  const [Proof, setProof] = useState<ComponentType<Props>>();
  useEffect(() => {
    import('./PaymentProof').then(
      (module) => setProof(() => module.default),
      () => {
        noNetworkToast();
        props.onClosed();
      },
    );
  }, []);
  return Proof ? <Proof {...props} /> : <LoadingModal show />;
};
