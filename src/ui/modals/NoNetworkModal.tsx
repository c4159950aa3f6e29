import type { ReactNode } from 'react';
import { appStrings } from '@/core/appStrings';
import { slot } from '@/core/slots';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from './Dialog';

interface SupplierLoading {
  isLoading: boolean;
  load: () => void;
}

declare module '@/core/feature' {
  interface Slots {
    /** Tells its child whether the list of suppliers is loading. The child can also load the list again. */
    SupplierLoading: { children: (suppliers: SupplierLoading) => ReactNode };
  }
}

interface NoNetworkModalProps {
  visible?: boolean;
  message?: string;
  /** Called by the phone's back button. */
  onCloseModal?: () => void;
}

/**
 * Says that the app can't connect, and offers to load the list of suppliers again. The caller has to hide the dialog.
 */
export const NoNetworkModal = ({
  visible = false,
  message = appStrings.UNABLE_TO_CONNECT_TO_THE_APP,
  onCloseModal,
}: NoNetworkModalProps) => {
  const close = () => onCloseModal?.();
  const draw = ({ isLoading, load }: SupplierLoading) => (
    <Dialog
      isVisible={visible}
      onCloseModal={null}
      onRequestClose={close}
      width="90%"
      picture={<ZTIcons icon={illustrationNames.SYSTEM_ERROR} />}
      message={message}
      primary={{
        label: isLoading ? appStrings.LOADING_MESSAGE : appStrings.TRY_AGAIN,
        isDisabled: isLoading,
        onPress: load,
      }}
    />
  );
  const Suppliers = slot('SupplierLoading');
  return Suppliers ? <Suppliers>{draw}</Suppliers> : draw({ isLoading: false, load: close });
};
