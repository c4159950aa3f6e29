import { deviceBrand, deviceModel, operatingSystem } from '@/platform/device/device';
import { uniqueId } from '@/platform/device/uniqueId';

/** The service that judges how much a device can be trusted. */
interface DeviceIntelligence {
  isReady: () => Promise<boolean>;
  getSessionId: () => Promise<string>;
  /** The service's latest result, as an object or as JSON text. */
  getLatestDeviceResult: () => Promise<unknown>;
  sendAttributes: (screenName: string, attributes: object) => Promise<void>;
}

const sessionId = uniqueId();

/** Used until a real service is connected. It only gives the device's brand, model and system. */
let service: DeviceIntelligence = {
  isReady: async () => true,
  getSessionId: async () => sessionId,
  getLatestDeviceResult: async () => ({
    device_intelligence: { brand: deviceBrand, model: deviceModel, operating_system: operatingSystem },
  }),
  sendAttributes: async () => undefined,
};

/** @public */
export const connectDeviceIntelligence = (connected: DeviceIntelligence) => {
  service = connected;
};

export const deviceIntelligence = () => service;
