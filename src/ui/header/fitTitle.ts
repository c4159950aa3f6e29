import { dimensions } from '@/ui/styles/dimensions';

/** The most by which the phone's text size enlarges a title: the bar keeps its height. */
export const titleGrowth = 1.3;

const oneLine = { numberOfLines: 1, style: undefined };
const twoLines = { numberOfLines: 2, style: { fontSize: 16, lineHeight: 20 } };

/** How many letters of a title have room beside the way back and so many buttons. Widths are in points. */
const room = (buttons: number) => {
  const { width, fontScale } = dimensions('window');
  return (Math.min(390, width) - 70 - 64 * buttons) / (12.7 * Math.min(fontScale, titleGrowth));
};

/** A title too long for that, as many Filipino ones, takes two smaller lines. */
export const fitTitle = (title: string | number = '', buttons = 1) =>
  String(title).length > room(buttons) ? twoLines : oneLine;
