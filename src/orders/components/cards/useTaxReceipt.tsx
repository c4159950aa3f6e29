import { useState } from 'react';
import { click_button, view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { usePending } from '@/core/usePending';
import { activityTexts as texts } from '@/orders/activityTexts';
import { getInvoiceUrl } from '@/orders/requests/getInvoiceUrl';
import { taxReceiptName } from '@/orders/rules/activities/taxReceiptName';
import { documentsFolder, removeFile } from '@/platform/storage/files';
import { saveFile } from '@/platform/storage/saveFile';
import { downloadFileFromUrl } from '@/services/files';
import { tellFailure } from '@/services/requests/tellFailure';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { sharedModals } from '@/ui/modals/sharedModals';
import { Toast } from '@/ui/overlays/Toast';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';

const { InvoiceUnavailableModal } = sharedModals;

/**
 * Saves the tax receipt of a delivery as a file where the owner can find it. The component that calls this hook must
 * render `notices`.
 */
export const useTaxReceipt = (current_screen_name: string) => {
  const { pending, waitFor, leave } = usePending();
  const [progress, setProgress] = useState('');
  const [isMissing, setMissing] = useState(false);
  const [saved, setSaved] = useState('');

  const save = async (fromUrl: string, isAwaited: () => boolean) => {
    const name = taxReceiptName(String(keyValueStore.get(storageKeys.STORE_NAME)));
    const filePath = documentsFolder + name;
    const tellNotSaved = () => Toast({ message: texts.RECEIPT_NOT_LOADED });
    const keep = async () => {
      try {
        if (isAwaited() && (await saveFile(filePath, name, 'application/pdf'))) setSaved(name);
      } finally {
        await removeFile(filePath);
      }
    };
    setProgress('');
    await downloadFileFromUrl({
      fromUrl,
      filePath,
      onProgress: (part) => setProgress(`${(part * 100).toFixed(2)}%`),
      onFailed: () => isAwaited() && tellNotSaved(),
      // If saving fails, tell the owner without checking `isAwaited`. It is false by then, because the loading message
      // has already closed.
      onCompleted: () => void keep().catch(tellNotSaved),
    });
  };
  const viewInvoice = (merchantOrderId: string) => {
    click_button({ parameters: { 'Button Name': ButtonNames.VIEW_INVOICE, current_screen_name } });
    waitFor(appStrings.GETTING_RECEIPT, async (isAwaited) => {
      try {
        const address = await getInvoiceUrl(merchantOrderId);
        if (!isAwaited()) return;
        if (address) return await save(address, isAwaited);
        view_popup({ parameters: { PopUpName: popUpNames.CONTACT_ZENTARO, current_screen_name } });
        setMissing(true);
      } catch (error) {
        if (isAwaited()) tellFailure(error);
      }
    });
  };

  const notices = (
    <>
      <LoadingModal show={pending !== ''} message={`${pending} ${progress}`.trim()} onCloseModal={leave} />
      <InvoiceUnavailableModal
        showModal={isMissing}
        onPress={() => {
          setMissing(false);
          navigate('ContactUs', { ttiTimeStart: getCurrentTime() });
        }}
        onCloseModal={() => setMissing(false)}
      />
      <ZTFlashMessage
        title={texts.RECEIPT_IS_SAVED(saved)}
        numberOfLines={3}
        show={saved !== ''}
        onClose={() => setSaved('')}
        autoClose
      />
    </>
  );
  return { viewInvoice, notices };
};
