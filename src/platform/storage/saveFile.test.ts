import { saveFile } from './saveFile';

const mockWritten: Record<string, string> = {};
jest.mock('expo-file-system', () => ({
  File: function File(uri: string) {
    const write = (bytes: string) => {
      mockWritten[uri] = bytes;
    };
    return { bytes: async () => `the bytes of ${uri}`, write };
  },
}));
const mockAnswer = jest.fn();
jest.mock('expo-intent-launcher', () => ({ ResultCode: { Success: -1 }, startActivityAsync: () => mockAnswer() }));

test('a file is saved where the user chooses, and not saved without a choice', async () => {
  mockAnswer.mockResolvedValueOnce({ resultCode: 0 });
  expect(await saveFile('file:///a.pdf', 'a.pdf', 'application/pdf')).toBe(false);
  expect(mockWritten).toEqual({});
  mockAnswer.mockResolvedValueOnce({ resultCode: -1, data: 'content://downloads/7' });
  expect(await saveFile('file:///a.pdf', 'a.pdf', 'application/pdf')).toBe(true);
  expect(mockWritten).toEqual({ 'content://downloads/7': 'the bytes of file:///a.pdf' });
});
