import { calculatedDimensions } from '@/ui/styles/dimensions';

const oneLine = { numberOfLines: 1, style: undefined };
const twoLines = { numberOfLines: 2, style: { fontSize: 16, lineHeight: 20 } };

/** How many letters of a title have room beside the way back and so many buttons. */
const room = (buttons: number) => Math.min(20, calculatedDimensions('window', 'width', 1 / 19)) - 5 * (buttons - 1);

/** A title too long for that, as many Filipino ones, takes two smaller lines. */
export const fitTitle = (title: string | number = '', buttons = 1) =>
  String(title).length > room(buttons) ? twoLines : oneLine;
