/** Characters that can't be in a file name, or that would change or cut the file's URL. */
const forbidden = /[\\/:*?"<>|#%\p{Cc}]/gu;

/** The file name of a tax receipt. Each receipt gets a different name. */
export const taxReceiptName = (storeName: string, now = Date.now()) =>
  `BIR_RECEIPT_${storeName.replace(forbidden, '_')}_${Math.floor(now / 100)}.pdf`;
