import { CustomerCreationTypes } from '@/contract/customers';
import { Zoda } from '@/core/appTexts/customerBook';
import { navigate } from '@/core/navigation';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { REGISTER_SUKI } from '@/storetools/requests/customers/customerDocuments';
import { finishRegistration, type PendingCustomer, type Registered, tellRegistrationFailure } from './registration';

/** Registers a customer. The service may first send the customer a code, to confirm the number. */
export const useRegisterSuki = (setError: (name: string, message: string) => void) => {
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const registerSuki = async (contact: PendingCustomer) => {
    let refusal: string | undefined;
    await waitFor('registration', async () => {
      const { source, ...customer } = contact;
      try {
        const { response } = await runOperation<Registered>({
          query: REGISTER_SUKI,
          location: 'REGISTER_SUKI',
          variables: { ...customer, creation_type: CustomerCreationTypes.SUKI_BOOK },
        });
        const suki = answered(response);
        if (suki.id) finishRegistration(suki, source, tellInFront);
        else tellInFront(() => navigate('VerifySukiCustomer', { contact }));
      } catch (error) {
        tellRegistrationFailure(error, texts.NOT_REGISTERED, (reason) => {
          refusal = reason || 'Mobile number already in use';
        });
      }
    });
    if (refusal) setError(Zoda.formKeys.mobileNumber, refusal);
  };
  return { registerSuki, loading: pending !== '' };
};
