import { ensureFileURI } from '@/core/values/ensureFileURI';
import type { PermissionResult } from '@/platform/device/permissionNames';
import { asyncSaveScreenshotToDeviceStorage, downloadFile } from './files';
import { checkPermissionsIsGranted, requestAppTrackingPermission, requestOnePermission } from './permissions';

const mockFiles = new Map<string, string>();
const mockDevice = { operatingSystem: 'android', systemVersion: 34 };
const answer = jest.fn(async (): Promise<[status: number, body: string]> => [200, 'picture']);
const permission = jest.fn(async (_name: string): Promise<PermissionResult> => 'granted');
const mockAnswer = answer;
const mockPermission = permission;

jest.mock('@/platform/device/device', () => ({
  get operatingSystem() {
    return mockDevice.operatingSystem;
  },
  get systemVersion() {
    return mockDevice.systemVersion;
  },
}));
jest.mock('@/platform/device/permissions', () => ({
  askPermissions: async (names: string[]) =>
    Object.fromEntries(await Promise.all(names.map(async (name) => [name, await mockPermission(name)]))),
  isPermissionGranted: async (name: string) => (await mockPermission(name)) === 'granted',
}));
jest.mock('@/platform/storage/files', () => {
  const copyFile = async (from: string, to: string) => {
    const file = mockFiles.get(from);
    if (file === undefined) throw new Error(`no file ${from}`);
    mockFiles.set(to, file);
  };
  return {
    copyFile,
    fileSize: async (path: string) => mockFiles.get(path)?.length ?? 0,
    removeFile: async (path: string) => mockFiles.delete(path),
    moveFile: async (from: string, to: string) => {
      await copyFile(from, to);
      mockFiles.delete(from);
    },
    saveToPhotos: (path: string) => copyFile(path, `photos/${path}`),
    download: async (_address: string, path: string) => {
      const [status, body] = await mockAnswer();
      mockFiles.set(path, body);
      return status;
    },
  };
});

const save = async () => {
  const told: unknown[][] = [];
  await downloadFile({
    fromUrl: 'https://store/qr.png',
    filePath: 'qr.png',
    onCompleted: () => told.push(['completed']),
    onFailed: (...reasons) => told.push(['failed', ...reasons]),
    onPermissionsRevoked: () => told.push(['revoked']),
  });
  return { told: told.flat(), kept: Object.fromEntries(mockFiles) };
};

beforeEach(() => {
  mockFiles.clear();
  Object.assign(mockDevice, { operatingSystem: 'android', systemVersion: 34 });
  permission.mockReset().mockResolvedValue('granted');
  answer.mockReset().mockResolvedValue([200, 'picture']);
});

test('a file that the service refuses leaves nothing behind, so the next try downloads it', async () => {
  answer.mockResolvedValueOnce([500, '<html>']);
  expect(await save()).toEqual({ told: ['failed'], kept: {} });
  const lost = new Error('no connection');
  answer.mockRejectedValueOnce(lost);
  expect(await save()).toEqual({ told: ['failed', lost], kept: {} });
  expect(await save()).toEqual({ told: ['completed'], kept: { 'qr.png': 'picture' } });
  expect(await save()).toEqual({ told: ['completed'], kept: { 'qr.png': 'picture' } });
  expect(answer).toHaveBeenCalledTimes(3);
});

test.each([
  ['android', 33, 'completed'],
  ['android', 32, 'revoked'],
  ['ios', 0, 'revoked'],
])('without permission to save, on %s %i: %s', async (operatingSystem, systemVersion, outcome) => {
  Object.assign(mockDevice, { operatingSystem, systemVersion });
  permission.mockImplementation(async (name) => (name === 'PHOTO_LIBRARY' ? 'granted' : 'denied'));
  expect((await save()).told).toEqual([outcome]);
});

test('a permission that can not be asked for is not granted', async () => {
  permission.mockRejectedValue(new Error('nobody to ask'));
  const camera = { android: 'CAMERA', ios: 'CAMERA' } as const;
  expect(await requestOnePermission(camera)).toBe('unavailable');
  expect(await checkPermissionsIsGranted(camera)).toBe(false);
  expect(await requestAppTrackingPermission()).toBe('granted');
  mockDevice.operatingSystem = 'ios';
  expect(await requestAppTrackingPermission()).toBe('unavailable');
});

test('a captured picture is copied, and a failure gives its reason as text', async () => {
  mockFiles.set('cache/1.png', 'picture');
  const onSuccess = jest.fn();
  const onError = jest.fn();
  await asyncSaveScreenshotToDeviceStorage({ uri: 'cache/1.png', filePathLocation: 'kept.png', onSuccess, onError });
  expect(Object.fromEntries(mockFiles)).toEqual({ 'cache/1.png': 'picture', 'kept.png': 'picture' });
  await asyncSaveScreenshotToDeviceStorage({ uri: 'gone.png', onSuccess, onError });
  expect([onSuccess.mock.calls.length, onError.mock.calls]).toEqual([1, [['Error: no file gone.png']]]);
  mockDevice.operatingSystem = 'web';
  await asyncSaveScreenshotToDeviceStorage({ uri: 'cache/1.png', filePathLocation: 'kept.png' });
  expect(mockFiles.get('photos/kept.png')).toBe('picture');
});

test.each([
  ['/data/1.png', 'file:///data/1.png'],
  ['see file:///data/1.png', 'see file:///data/1.png'],
  ['data:image/png;base64,AA', 'data:image/png;base64,AA'],
  ['blob:https://shop.example/1', 'blob:https://shop.example/1'],
  [undefined, 'file://'],
  [7, ''],
])('the address of %p is %p', (path, address) => expect(ensureFileURI(path)).toBe(address));
