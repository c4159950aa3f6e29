import { isNuro } from './editions';

export const currencySign = isNuro() ? '₹' : '₱';
