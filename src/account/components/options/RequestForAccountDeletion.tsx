import { useState } from 'react';
import { accountTexts as texts } from '@/account/accountTexts';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { hotlineNumber } from '@/core/hotline';
import { keyValueStore } from '@/core/keyValueStore';
import { Dialog } from '@/ui/modals/Dialog';
import { AccountOption, type AccountOptionProps } from './AccountOption';

const { IS_DONE_FOR_ACCOUNT_DELETE: mark } = storageKeys;

/** Tells the owner to call the hotline to delete the account. The app itself sends no request. */
export const RequestForAccountDeletion = (option: AccountOptionProps) => {
  const [isOpen, setOpen] = useState(false);
  const [isRequested, setRequested] = useState(() => keyValueStore.get(mark) === 'true');
  const close = () => setOpen(false);
  const request = () => {
    keyValueStore.set(mark, 'true');
    setRequested(true);
  };
  return (
    <>
      <AccountOption {...option} handlePress={() => setOpen(true)} />
      {isRequested ? (
        <Dialog
          isVisible={isOpen}
          title={texts.ACCOUNT_DELETION_SUCCESS(hotlineNumber)}
          onCloseModal={close}
          primary={{ label: appStrings.OK, onPress: close }}
        />
      ) : (
        <Dialog
          isVisible={isOpen}
          title={texts.ACCOUNT_DELETION_TITLE}
          onRequestClose={close}
          primary={{ label: appStrings.YES, onPress: request }}
          secondary={{ label: appStrings.NO, onPress: close }}
        />
      )}
    </>
  );
};
