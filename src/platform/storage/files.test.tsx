import { formPart } from './files';

const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
jest.mock('expo-file-system', () => ({
  File: function File(uri: string) {
    return { arrayBuffer: async () => new TextEncoder().encode(`the bytes of ${uri}`).buffer };
  },
}));

test('a phone can send a form that holds a file', async () => {
  const form = new Map([['id_front', await formPart('file:///cache/front.png', 'front1.png', 'image/png')]]);
  const { body } = await convertFormDataAsync(form, 'edge');
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--edge',
    'content-disposition: form-data; name="id_front"; filename="front1.png"',
    'content-type: image/png',
    '',
    'the bytes of file:///cache/front.png',
    '--edge--',
    '',
  ]);
});
