import { processTemplateData } from './processTemplateData';

const data = {
  abc: 'Aling Nena',
  ab: 'short',
  quoted: 'Bilis "Fiber" \\ $abc',
  amount: '0.50',
  none: 0,
  additional_data: '{"order_id":"7b1e","fees":{"pesos":"12"}}',
  record: { name: 'Huni' },
};

test.each([
  ['a name needs three letters', '$ab', '$ab'],
  ['a name', '$abc', 'Aling Nena'],
  ['names between words', 'To $abc today, $amount', 'To Aling Nena today, 0.50'],
  ['values as they are, quotes and signs too', 'By $quoted', 'By Bilis "Fiber" \\ $abc'],
  ['a path into a JSON text', 'Order $additional_data.order_id', 'Order 7b1e'],
  ['two steps at most', '$record.name.first', 'Huni.first'],
  ['nothing, and 0', '$none and $missing', '– and –'],
  ['a record alone', '$record', { name: 'Huni' }],
  ['a record inside a text', 'It is $record', 'It is $record'],
])('a template holds %s', (_, text, filled) => {
  expect(processTemplateData({ fields: [{ text }] }, data, '–')).toEqual({ fields: [{ text: filled }] });
});
