import { useState } from 'react';
import { mpinTexts as texts } from '@/auth/mpinTexts';
import { sessionOperations } from '@/core/session';
import { read } from '@/core/state/store';
import { hasDrafts } from '@/core/waitingDrafts';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { Ask } from '@/ui/modals/Ask';

const hasCart = () => Object.keys(read(myCartSlice.selectors.objProductList)).length > 0;

/**
 * Signs out, so that the owner can use another account. An owner who would lose the cart or unsaved entries has to
 * confirm first.
 */
export const OtherAccountButton = ({ testID }: { testID: string }) => {
  const [losses, setLosses] = useState<string>();
  const press = () => {
    const lost = [hasCart() && texts.CART_GOES, hasDrafts() && texts.ENTRIES_GO].filter(Boolean);
    if (lost.length) setLosses(lost.join('\n'));
    else sessionOperations.signOut();
  };
  return (
    <>
      <ZTTextActionButton
        textButtonHeader={null}
        textButton={texts.USE_ANOTHER_ACCOUNT}
        onPress={press}
        testID={testID}
      />
      {losses && (
        <Ask
          question={texts.LEAVE_THIS_ACCOUNT}
          message={losses}
          yes={{
            label: texts.USE_ANOTHER_ACCOUNT,
            onPress: sessionOperations.signOut,
            buttonTestID: 'leave-account-btn',
          }}
          onNo={() => setLosses(undefined)}
        />
      )}
    </>
  );
};
