import { coveredPurchases } from '@/checkout/state/paymentDetailsSlice';
import { keysOutsideTabs } from '@/core/navigation';
import { cachePicture, removeCachedPictures, removeFile } from '@/platform/storage/files';
import { recordError } from '@/platform/vendors/crashReports';

const purpose = 'remittance';
/** The URLs of the pictures that this session has stored and not deleted yet. */
let stored: readonly string[] = [];

/** Stores a customer's signature or ID. The picture is deleted when the remittance is paid or given up. */
export const keepPicture = async (picture: string) => {
  const address = await cachePicture(purpose, picture);
  stored = [...stored, address];
  return address;
};

/**
 * Call it when a remittance has ended. If a link has covered another remittance, the pictures of that other remittance
 * stay.
 */
export const removePictures = async () => {
  // The owner can still go back to a covered remittance and pay it. It can't be sent without its pictures.
  const covered = JSON.stringify(coveredPurchases(keysOutsideTabs()));
  const ended = stored.filter((address) => !covered.includes(address));
  stored = stored.filter((address) => covered.includes(address));
  // Without a covered remittance, delete the whole folder. If the phone has closed the app during a remittance, the
  // folder has pictures that aren't in the list.
  const removals = stored.length ? ended.map(removeFile) : [removeCachedPictures(purpose)];
  await Promise.all(removals).catch(recordError);
};
