import { useRef, useState } from 'react';
import { NO_PHOTO_ACCESS } from '@/core/appTexts/modals';
import { usePending } from '@/core/usePending';
import { ensureFileURI } from '@/core/values/ensureFileURI';
import { openAppSettings } from '@/platform/device/phoneSettings';
import { shareFile } from '@/platform/device/share';
import { documentsFolder, removeFile, saveToPhotos } from '@/platform/storage/files';
import { downloadFile } from '@/services/files';
import { NoPhotoAccessModal } from '@/ui/modals/NoPhotoAccessModal';
import { FLASH_MESSAGE_TYPES } from '@/ui/overlays/flashMessageTypes';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';
import { savedPictureName } from '@/wallet/qrPh/rules/savedPicture';
import { qrPhTestIds } from '@/wallet/qrPh/testIds';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';

const { SUCCESS, ERROR } = FLASH_MESSAGE_TYPES;

/** In milliseconds. A second press within this time doesn't save the picture again. */
const rest = 5000;

/** The links of the downloaded files, by path. */
const sources = new Map<string, string>();

/** Saves the picture of the store's QR code to the phone's photos, or shares it. The screen must show `notices`. */
export const useSavedCode = (link: string | null, screenName: string) => {
  const { pending, waitFor } = usePending();
  const savedAt = useRef(0);
  const [told, setTold] = useState({ text: '', type: SUCCESS.name as string, show: false });
  const [isRefused, setRefused] = useState(false);
  const tell = (text: string, type: string = ERROR.name) => setTold({ text, type, show: true });

  const name = savedPictureName(link, screenName.toLowerCase());
  /**
   * Downloads the picture, and returns the path of its file. After a failure, it tells the owner and returns nothing.
   */
  const load = async (failure: string) => {
    const filePath = `${documentsFolder}${name}`;
    let file: string | undefined;
    const onFailed = () => tell(failure);
    if (!link) return void onFailed();
    try {
      // The picture of another store's code can have the same file name. So don't use a file from another link.
      if (sources.get(filePath) !== link) await removeFile(filePath);
      sources.set(filePath, link);
      await downloadFile({
        fromUrl: link,
        filePath,
        onFailed,
        onCompleted: () => {
          file = ensureFileURI(filePath);
        },
        onPermissionsRevoked: () => setRefused(true),
      });
    } catch {
      onFailed();
    }
    return file;
  };

  const save = () => {
    if (Date.now() - savedAt.current <= rest) return false;
    savedAt.current = Date.now();
    waitFor('save', async () => {
      const file = await load(texts.NOT_SAVED);
      if (!file) return;
      await saveToPhotos(file).then(
        () => tell(texts.SAVED, SUCCESS.name),
        () => tell(texts.NOT_SAVED),
      );
    });
    return true;
  };
  const share = () =>
    waitFor('share', async () => {
      const file = await load(texts.NOT_SHARED);
      // If the owner closes the list of apps without choosing one, this isn't a failure.
      if (file) await shareFile(file, name, 'image/png').catch(() => {});
    });

  const notices = (
    <>
      <ZTFlashMessage
        title={told.text}
        type={told.type}
        show={told.show}
        onClose={() => setTold((before) => ({ ...before, show: false }))}
        autoClose
        testId={qrPhTestIds.qrCodeScreen.FLASH_MESSAGE}
      />
      <NoPhotoAccessModal
        isVisible={isRefused}
        screenName={screenName}
        message={NO_PHOTO_ACCESS.message}
        handlePrimaryButton={() => {
          setRefused(false);
          openAppSettings();
        }}
        handleSecondaryButton={() => setRefused(false)}
      />
    </>
  );
  return { save, share, pending, notices };
};
