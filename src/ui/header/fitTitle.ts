import { calculatedDimensions } from '@/ui/styles/dimensions';

const oneLine = { numberOfLines: 1, style: undefined };
const twoLines = { numberOfLines: 2, style: { fontSize: 16, lineHeight: 20 } };

/** How many letters of a title have room between the header's buttons. */
const room = () => Math.min(20, calculatedDimensions('window', 'width', 1 / 19));

/** A title too long for that, as many Filipino ones, takes two smaller lines. */
export const fitTitle = (title: string | number = '') => (String(title).length > room() ? twoLines : oneLine);
