import { type ComponentType, useEffect, useState } from 'react';
import type { Slots } from '@/core/feature';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { noNetworkToast } from '@/ui/overlays/Toast';

type Props = Slots['TransactionVerification'];

/** Proves a held payment. The sheets are fetched with the first one. */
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
