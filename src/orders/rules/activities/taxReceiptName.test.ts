import { taxReceiptName } from './taxReceiptName';

test.each([
  ['Ador/Nena: "Mini"', 'BIR_RECEIPT_Ador_Nena_ _Mini__1234.pdf'],
  ['Nena #2', 'BIR_RECEIPT_Nena _2_1234.pdf'],
  ['', 'BIR_RECEIPT__1234.pdf'],
])('the tax receipt of %j has a name that every phone accepts', (store, file) => {
  expect(taxReceiptName(store, 123_456)).toBe(file);
});
