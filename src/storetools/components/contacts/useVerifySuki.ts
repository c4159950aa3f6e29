import { finish_add_suki } from '@/analytics/events/customers';
import { SUKI_SERVICES } from '@/contract/customers';
import { useTellInFront } from '@/core/screenFocus';
import { read } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { VERIFY_SUKI } from '@/storetools/requests/customers/customerDocuments';
import { getSukisByService } from '@/storetools/rules/customers/sukiList';
import { sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';
import { finishRegistration, type PendingCustomer, type Registered, tellRegistrationFailure } from './registration';

const countCustomers = () =>
  getSukisByService(read(sukiCustomersSlice.selectors.sukis), SUKI_SERVICES.SUKI_BOOK)?.length ?? 0;

/** Confirms a new customer's number with the code that the customer got. `onRefused` gets the reason for a refusal. */
export const useVerifySuki = (contact: PendingCustomer, onRefused: (reason: string) => void) => {
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const verifySuki = (otp: string) =>
    waitFor('code', async () => {
      const suki_count = countCustomers();
      try {
        const { response } = await runOperation<Registered>({
          query: VERIFY_SUKI,
          location: 'VERIFY_SUKI',
          isProof: true,
          variables: { phone_number: contact.phone_number, otp },
        });
        finishRegistration(answered(response), contact.source, tellInFront, suki_count);
      } catch (error) {
        const current_screen_name = 'VerifySukiCustomerActivity';
        finish_add_suki({ parameters: { status: 'failed', suki_count, current_screen_name } });
        tellRegistrationFailure(error, texts.NOT_VERIFIED, onRefused);
      }
    });
  return { verifySuki, loading: pending !== '' };
};
