import { coveredPurchases } from '@/checkout/state/paymentDetailsSlice';
import { keysOutsideTabs } from '@/core/navigation';
import { cachePicture, removeCachedPictures, removeFile } from '@/platform/storage/files';
import { recordError } from '@/platform/vendors/crashReports';

const purpose = 'remittance';
/** The URLs of the pictures that the app has stored since its start and not deleted yet. */
let stored: readonly string[] = [];

/** Stores a customer's signature or ID. The picture is deleted when the remittance is paid or given up. */
export const keepPicture = async (picture: string) => {
  const address = await cachePicture(purpose, picture);
  stored = [...stored, address];
  return address;
};

/** Deletes the pictures of a remittance that was paid or given up. */
export const removePictures = async () => {
  // If a link has opened this remittance, the owner can still go back to an earlier one and pay it. So keep the
  // pictures of the earlier remittance.
  const covered = JSON.stringify(coveredPurchases(keysOutsideTabs()));
  const ended = stored.filter((address) => !covered.includes(address));
  stored = stored.filter((address) => covered.includes(address));
  // If no picture has to be kept, delete the whole folder. It may also contain pictures from before the last start of
  // the app, which aren't in `stored`.
  const removals = stored.length ? ended.map(removeFile) : [removeCachedPictures(purpose)];
  await Promise.all(removals).catch(recordError);
};
