const oneLine = { numberOfLines: 1, style: undefined };
const twoLines = { numberOfLines: 2, style: { fontSize: 16, lineHeight: 20 } };

/** A title too long for the room between the header's buttons, as many Filipino ones, takes two smaller lines. */
export const fitTitle = (title: string | number = '') => (String(title).length > 20 ? twoLines : oneLine);
