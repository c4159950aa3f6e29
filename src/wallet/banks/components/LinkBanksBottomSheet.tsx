import type { RefObject } from 'react';
import type { ProviderBank } from '@/contract/records/bank';
import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { DisplayBankAccount } from '@/wallet/components/rows/DisplayBankAccount';

interface LinkBanksBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  availableBanks: readonly ProviderBank[];
  handleBottomSheetClose: () => void;
  handleNavigation: (bank: ProviderBank) => void;
  testID: string;
}

/** Lets the owner choose the bank of the account that they want to link. */
export const LinkBanksBottomSheet = ({
  sheetRef,
  availableBanks,
  handleBottomSheetClose,
  handleNavigation,
  testID,
}: LinkBanksBottomSheetProps) => (
  <FittingSheet sheetRef={sheetRef} title={texts.CHOOSE_A_BANK} text={texts.CHOOSE_A_BANK_CONTENT} testID={testID}>
    {availableBanks.map((bank) => (
      <DisplayBankAccount
        key={bank.id}
        heading={bank.source.name}
        imageSource={bank.source.image_source}
        onBankAccountPress={() => handleNavigation(bank)}
        testID={`${testID}-${bank.source.name}`}
      />
    ))}
    <LargeButton isPlain label={appStrings.NOT_NOW} onPress={handleBottomSheetClose} />
  </FittingSheet>
);
