export const canReadAtOnce = true;

/** Does nothing on a phone, because phones can read QR codes without preparation. */
export const prepareCodeReader = async () => {};
