/** A browser reports its own name, but not the device's. */
export const deviceBrand = navigator.vendor || 'Browser';
export const deviceModel = navigator.platform;
export const operatingSystem: string = 'web';
export const systemVersion = 0;

export const readMaximumMemory = async () =>
  (performance as { memory?: { jsHeapSizeLimit: number } }).memory?.jsHeapSizeLimit;
