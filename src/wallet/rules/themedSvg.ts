interface Look {
  /** Replaces each fill colour that is written with six digits, such as "#12ab3f". */
  color?: string;
  width?: number;
  height?: number;
}

/** Gives a drawing a new colour and size. `svg` is its text. A size of 0 keeps the size in the file. */
export const themedSvg = (svg: string, { color, width = 0, height = 0 }: Look) => {
  const coloured = color ? svg.replace(/fill="#[\da-f]{6}"/gi, `fill="${color}"`) : svg;
  const widened = width ? coloured.replace(/width="\d+"/, `width="${width}"`) : coloured;
  return height ? widened.replace(/height="\d+"/, `height="${height}"`) : widened;
};
