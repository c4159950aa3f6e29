import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { dispatch } from '@/core/state/store';
import { sukiToastSlice } from '@/storetools/state/sukiToastSlice';
import { FLASH_MESSAGE_TYPES } from '@/ui/overlays/flashMessageTypes';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';

const clearing = {
  showSukiAddedToast: sukiToastSlice.actions.setShowSukiAddedToast,
  showAddTransactionToast: sukiToastSlice.actions.setShowAddTransactionToast,
  showEditTransactionToast: sukiToastSlice.actions.setShowEditTransactionToast,
  showDeniedPermissionToast: sukiToastSlice.actions.setShowDeniedPermissionToast,
};

interface SukiToastProps {
  /** The name of the flag in the app's state. While the flag is true, the message is visible. */
  flag: keyof typeof clearing;
  title: string;
  message?: string;
}

/** Confirms what the owner has just done, or says that the app may not read the phone's contacts. */
export const SukiToast = ({ flag, title, message }: SukiToastProps) => {
  const isShown = useSelector(sukiToastSlice.selectors[flag]);
  const clear = () => void dispatch(clearing[flag](false));
  useEffect(() => () => void dispatch(clearing[flag](false)), [flag]);
  const { name: type } = FLASH_MESSAGE_TYPES[flag === 'showDeniedPermissionToast' ? 'ERROR' : 'SUCCESS'];
  return <ZTFlashMessage type={type} show={isShown} title={title} message={message} onClose={clear} autoClose />;
};
