import { coveredPurchases } from '@/checkout/state/paymentDetailsSlice';
import { cachePicture, removeCachedPictures } from '@/platform/storage/files';
import { recordError } from '@/platform/vendors/crashReports';

const purpose = 'remittance';
/** The URLs of the pictures that this session has stored and not deleted yet. */
let stored: string[] = [];

/** Stores a customer's signature or ID. The pictures are deleted after the remittance, or when the next one begins. */
export const keepPicture = async (picture: string) => {
  const address = await cachePicture(purpose, picture);
  stored.push(address);
  return address;
};

export const removePictures = async () => {
  // If a link has covered a remittance, the owner can still go back and pay it. The remittance can't be sent without
  // its pictures, so keep them.
  const covered = JSON.stringify(coveredPurchases());
  if (stored.some((address) => covered.includes(address))) return;
  stored = [];
  await removeCachedPictures(purpose).catch(recordError);
};
