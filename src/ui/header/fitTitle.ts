import { dimensions } from '@/ui/styles/dimensions';

/** A title grows with the phone's text size by this factor at most, because the header can't grow. */
export const titleGrowth = 1.3;

const oneLine = { numberOfLines: 1, style: undefined };
const twoLines = { numberOfLines: 2, style: { fontSize: 16, lineHeight: 20 } };

/** How many letters of a title fit beside the back button and `buttons` other buttons. */
const room = (buttons: number) => {
  const { width, fontScale } = dimensions('window');
  return (Math.min(390, width) - 70 - 64 * buttons) / (12.7 * Math.min(fontScale, titleGrowth));
};

/** A title that doesn't fit into one line takes two smaller lines. Many Filipino titles are that long. */
export const fitTitle = (title: string | number = '', buttons = 1) =>
  String(title).length > room(buttons) ? twoLines : oneLine;
