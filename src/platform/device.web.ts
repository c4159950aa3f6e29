/** A browser tells what it is, not on what it runs. */
export const deviceBrand = navigator.vendor || 'Browser';
export const deviceModel = navigator.platform;
export const operatingSystem: string = 'web';
export const systemVersion = 0;

export const readMaximumMemory = async (): Promise<number> => {
  throw new Error('A browser does not tell its memory');
};
