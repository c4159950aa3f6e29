import readerAddress from 'zxing-wasm/reader/zxing_reader.wasm';

/** Loads a QR code reader if the browser has none. The reader comes with the app, not from another server. */
export const prepareCodeReader = async () => {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: { locateFile: () => readerAddress } });
};
