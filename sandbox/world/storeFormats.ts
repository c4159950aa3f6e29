const format = (
  name: string,
  flow: 'normal' | 'informational' | 'non-serviceable' = 'normal',
  retailer_type: 'offline' | 'online' = 'offline',
) => ({ name, flow, retailer_type });

const howMany = {
  question: 'Ilang customer ang bumibili sa iyo sa isang araw?',
  description: '',
  input_type: 'radio',
  options: ['Wala pang 20', '20 hanggang 50', 'Higit sa 50'].map((label) => ({ label, value: label })),
};
const whatSells = {
  question: 'Ano ang pinakamabenta mo?',
  description: 'Pumili ng isa o higit pa.',
  input_type: 'checkbox',
  options: ['Pagkain', 'Inumin', 'Panglinis', 'Iba pa'].map((label) => ({ label, value: label })),
};

/** Kinds of business in the order in which the app knows their icons. */
export const storeFormats = [
  format('Wala akong negosyo', 'non-serviceable'),
  format('Sari sari store'),
  format('Online Seller', 'informational', 'online'),
  format('Carinderia / Canteen / Eatery'),
  format('Wholesaler', 'informational'),
  format('General Merchandise'),
  format('Palengke'),
  format('Bakery'),
  format('Bigasan'),
  format('Botika / Pharmacy', 'informational'),
  format('Laundromat', 'informational'),
  format('Hardware Store', 'informational'),
  format('Iba Pang Negosyo', 'informational'),
].map((entry, index) => ({
  ...entry,
  id: String(index + 1),
  type: 'NORMAL',
  fmcg_store_category: String(index + 1),
  questions:
    entry.flow === 'informational'
      ? [howMany, whatSells].map((each, place) => ({ ...each, id: String(place + 1) }))
      : [],
}));
