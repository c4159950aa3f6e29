import type { Page } from '@playwright/test';

/** Gives the page a camera and a code reader. The reader sees the code that `hold` sets. */
export const giveCamera = (page: Page) =>
  page.addInitScript(() => {
    const seen = window as unknown as { codeInSight?: string };
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = 64;
    const draw = () => canvas.getContext('2d')?.fillRect(0, 0, 64, 64);
    setInterval(draw, 100);
    const devices = {
      getUserMedia: async () => canvas.captureStream(10),
      enumerateDevices: async () => [{ kind: 'videoinput', deviceId: 'a', label: 'back', groupId: '' }],
      getSupportedConstraints: () => ({}),
    };
    Object.defineProperty(navigator, 'mediaDevices', { value: devices });
    Object.defineProperty(window, 'BarcodeDetector', {
      value: class {
        static getSupportedFormats = async () => ['qr_code'];
        detect = async () =>
          seen.codeInSight
            ? [{ rawValue: seen.codeInSight, format: 'qr_code', cornerPoints: [], boundingBox: new DOMRect() }]
            : [];
      },
    });
  });

/** Holds a code in front of the camera. */
export const hold = (page: Page, code: string) =>
  page.evaluate((text) => {
    (window as unknown as { codeInSight?: string }).codeInSight = text;
  }, code);
