/** Lists of people: the phone's contacts (`ALL`), customers with their debts (`CREDIT`), and all customers (`SUKI`). */
export const CustomerSource = { ALL: 'all', CREDIT: 'credit', SUKI: 'suki' } as const;
export const CustomerCreationTypes = { SUKI_BOOK: 'suki_book' } as const;
export const SUKI_SERVICES = { SUKI_BOOK: 'suki_book', TELCO_BOOK: 'telco_book' } as const;
