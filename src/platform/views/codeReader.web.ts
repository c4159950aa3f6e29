import readerAddress from 'zxing-wasm/reader/zxing_reader.wasm';

export const canReadAtOnce = 'BarcodeDetector' in globalThis;

/** Loads a QR code reader if the browser has none. The reader comes with the app, not from another server. */
export const prepareCodeReader = async () => {
  if (canReadAtOnce) return;
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: { locateFile: () => readerAddress } });
};
