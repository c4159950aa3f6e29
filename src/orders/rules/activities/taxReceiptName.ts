/** What no file name may hold, or would end or change the file's address. */
const forbidden = /[\\/:*?"<>|#%\p{Cc}]/gu;

/** The file of a tax receipt, each with a name of its own. */
export const taxReceiptName = (storeName: string, now = Date.now()) =>
  `BIR_RECEIPT_${storeName.replace(forbidden, '_')}_${Math.floor(now / 100)}.pdf`;
