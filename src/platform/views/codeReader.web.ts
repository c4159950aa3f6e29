import readerAddress from 'zxing-wasm/reader/zxing_reader.wasm';

/** Browsers that read no QR codes load a reader; it comes with the app, not from a server outside. */
export const prepareCodeReader = async () => {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: { locateFile: () => readerAddress } });
};
