import { useRef, useState } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import type { LinkedBankAccount } from '@/contract/records/bank';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { tellFailure } from '@/services/requests/tellFailure';
import { useLoad } from '@/services/requests/useLoad';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { UnlinkBankAccountBottomSheet } from '@/wallet/banks/components/UnlinkBankAccountBottomSheet';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { DisplayBankAccount } from '@/wallet/components/rows/DisplayBankAccount';
import { getLinkedBanks, getProviderBanks, unlinkBank } from '@/wallet/requests/banks';
import { describeAccount } from '@/wallet/rules/bankAccounts';
import { BANK_STATES } from '@/wallet/rules/bankStates';
import { walletTestIds } from '@/wallet/testIds';

/** The linked accounts. Each one has a button to unlink it. */
const UnlinkBankAccount = ({ navigation }: ScreenProps<'UnlinkBankAccount'>) => {
  const loaded = useLoad(async () => {
    const [{ accounts }, banks] = await Promise.all([getLinkedBanks(), getProviderBanks()]);
    return { accounts, banks };
  });
  const [chosen, setChosen] = useState<{ account: LinkedBankAccount; name: string }>();
  const sheet = useRef<BottomSheet>(null);
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();

  const unlink = ({ account, name }: { account: LinkedBankAccount; name: string }) =>
    waitFor(texts.UNLINKING, async () => {
      closeBottomSheetByRef(sheet);
      const answer = await unlinkBank(account).catch(tellFailure);
      await loaded.reload();
      // Without an answer, the request has failed, and `tellFailure` has told the owner.
      if (!answer) return;
      if (answer.isUnlinked) return Toast({ message: texts.UNLINKED, kind: 'good' });
      tellInFront(() =>
        navigation.navigate('BankStates', {
          type: BANK_STATES.UNLINK_FAILURE,
          bankName: name,
          reason: answer.reason,
          ttiTimeStart: getCurrentTime(),
        }),
      );
    });
  return (
    <OrderTemplate headerTitle={texts.UNLINK_TITLE} screenName="UnlinkBankAccount">
      <LoadedList
        loaded={loaded}
        data={loaded.data?.accounts}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: account, index }) => {
          const { heading, subHeading, imageSource } = describeAccount(account, loaded.data?.banks);
          return (
            <DisplayBankAccount
              isLinked
              unlink
              heading={heading}
              subHeading={subHeading}
              imageSource={imageSource}
              status={account.status}
              onBankAccountPress={() => {
                setChosen({ account, name: heading });
                showBottomSheetByRef(sheet);
              }}
              testID={`${walletTestIds.BANK_TOPUP.UNLINK_BANK}${index + 1}`}
            />
          );
        }}
        empty={
          <ZTEmptyList
            picture={<ZTIcons icon={illustrationNames.NO_RESULT} />}
            title={texts.NO_LINKED_BANK_ACCOUNTS}
            message={texts.LINK_YOUR_BANK_ACCOUNT}
            displayButton
            buttonLabel={texts.LINK_A_NEW_ACCOUNT}
            onButtonPress={() => navigation.navigate('LinkBankAccount')}
          />
        }
        failedText={texts.ACCOUNTS_NOT_LOADED}
      />
      <UnlinkBankAccountBottomSheet
        sheetRef={sheet}
        bankName={chosen?.name ?? ''}
        onConfirm={() => chosen && unlink(chosen)}
        onClose={() => closeBottomSheetByRef(sheet)}
      />
      <LoadingModal show={pending !== ''} message={pending} />
    </OrderTemplate>
  );
};

export default UnlinkBankAccount;
