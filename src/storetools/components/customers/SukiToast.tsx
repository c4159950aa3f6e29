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
  /** The flag that the previous screen has set. */
  flag: keyof typeof clearing;
  title: string;
  message?: string;
}

/** Confirms what the owner did on the previous screen. */
export const SukiToast = ({ flag, title, message }: SukiToastProps) => {
  const isShown = useSelector(sukiToastSlice.selectors[flag]);
  const clear = () => void dispatch(clearing[flag](false));
  useEffect(() => () => void dispatch(clearing[flag](false)), [flag]);
  const { name: type } = FLASH_MESSAGE_TYPES[flag === 'showDeniedPermissionToast' ? 'ERROR' : 'SUCCESS'];
  return <ZTFlashMessage type={type} show={isShown} title={title} message={message} onClose={clear} autoClose />;
};
