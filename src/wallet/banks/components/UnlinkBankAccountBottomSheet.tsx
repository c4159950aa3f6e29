import type { RefObject } from 'react';
import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { walletTestIds } from '@/wallet/testIds';

const id = walletTestIds.BANK_TOPUP.UNLINK_SHEET;

interface UnlinkBankAccountBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  bankName: string;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks the owner to confirm before the app unlinks an account. */
export const UnlinkBankAccountBottomSheet = ({
  sheetRef,
  bankName,
  onConfirm,
  onClose,
}: UnlinkBankAccountBottomSheetProps) => (
  <FittingSheet
    sheetRef={sheetRef}
    title={texts.UNLINK(bankName)}
    text={texts.UNLINK_BANK_ACCOUNT_BTM_SHEET_CONTENT}
    testID={id}
  >
    <LargeButton label={texts.YES_UNLINK_ACCOUNT} onPress={onConfirm} buttonTestID={`${id}-confirm`} />
    <LargeButton isPlain label={appStrings.NOT_NOW} onPress={onClose} />
  </FittingSheet>
);
