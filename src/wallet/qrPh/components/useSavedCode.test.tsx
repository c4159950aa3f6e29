import { act, renderHook } from '@testing-library/react-native';
import { useSavedCode } from './useSavedCode';

const mockFiles = new Map<string, string>();
const mockPhotos: (string | undefined)[] = [];
jest.mock('@/platform/storage/files', () => ({
  documentsFolder: 'file:///documents/',
  fileSize: async (path: string) => mockFiles.get(path)?.length ?? 0,
  download: async (link: string, path: string) => {
    mockFiles.set(path, link);
    return 200;
  },
  moveFile: async (from: string, to: string) => {
    mockFiles.set(to, mockFiles.get(from) ?? '');
    mockFiles.delete(from);
  },
  removeFile: async (path: string) => mockFiles.delete(path),
  saveToPhotos: async (path: string) => mockPhotos.push(mockFiles.get(path)),
}));
jest.mock('@/services/permissions', () => ({
  isIos: () => false,
  requestMultiplePermissions: async () => ({ WRITE_EXTERNAL_STORAGE: 'granted' }),
}));

test('the code of another store is saved even if its picture has the same file name', async () => {
  const links = ['https://a.ph/70011/standee.png', 'https://a.ph/70012/standee.png'];
  for (const link of links) {
    const { result } = renderHook(() => useSavedCode(link, 'MyCode'));
    await act(async () => void result.current.save());
  }
  expect(mockPhotos).toEqual(links);
});
