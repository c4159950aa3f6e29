import { calculatedDimensions } from '@/ui/styles/dimensions';

const oneLine = { numberOfLines: 1, style: undefined };
const twoLines = { numberOfLines: 2, style: { fontSize: 16, lineHeight: 20 } };

/** How many letters of a title have room beside the way back and so many buttons. Widths are in points. */
const room = (buttons: number) => (Math.min(390, calculatedDimensions('window', 'width')) - 70 - 64 * buttons) / 12.7;

/** A title too long for that, as many Filipino ones, takes two smaller lines. */
export const fitTitle = (title: string | number = '', buttons = 1) =>
  String(title).length > room(buttons) ? twoLines : oneLine;
