import { saveFile } from './saveFile';

const mockWritten: Record<string, string> = {};
const mockChoose = jest.fn();
jest.mock('expo-file-system', () => {
  const File = function File(uri: string) {
    const write = (bytes: string) => {
      mockWritten[uri] = bytes;
    };
    return { bytes: async () => `the bytes of ${uri}`, write };
  };
  return { File, Directory: { pickDirectoryAsync: () => mockChoose(File) } };
});

test('a file is saved where the user chooses, and not saved without a choice', async () => {
  mockChoose.mockRejectedValueOnce(Object.assign(new Error('The user closed it'), { code: 'ERR_PICKER_CANCELLED' }));
  expect(await saveFile('file:///a.pdf', 'a.pdf', 'application/pdf')).toBe(false);
  expect(mockWritten).toEqual({});
  mockChoose.mockImplementationOnce(async (File) => ({
    createFile: (name: string) => File(`content://papers/${name}`),
  }));
  expect(await saveFile('file:///a.pdf', 'a.pdf', 'application/pdf')).toBe(true);
  expect(mockWritten).toEqual({ 'content://papers/a.pdf': 'the bytes of file:///a.pdf' });
});
