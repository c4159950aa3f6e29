/** Phones read QR codes by themselves. */
export const prepareCodeReader = async () => {};
