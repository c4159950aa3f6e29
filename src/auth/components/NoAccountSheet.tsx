import type { RefObject } from 'react';
import { noAccountSheetTexts } from '@/auth/rules/signInTables';
import { signInTexts as texts } from '@/auth/signInTexts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { NegativeFlowBottomSheet } from './NegativeFlowBottomSheet';

interface NoAccountSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  onCreateAccount: () => void;
  screenName: string;
  testID: string;
}

/** Tells the owner that a number has no account, and offers to create one. */
export const NoAccountSheet = ({ sheetRef, onCreateAccount, ...sheet }: NoAccountSheetProps) => {
  const close = () => closeBottomSheetByRef(sheetRef);
  return (
    <NegativeFlowBottomSheet
      {...noAccountSheetTexts}
      {...sheet}
      bottomSheetRef={sheetRef}
      buttonLabel={texts.GUMAWA_NG_ACCOUNT}
      onBtnPress={() => {
        close();
        onCreateAccount();
      }}
      onCancel={close}
      popUpName={popUpNames.NoAccount}
      popUpButton={ButtonNames.CREATE_ACCOUNT}
    />
  );
};
