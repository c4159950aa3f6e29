interface Look {
  /** Takes the place of every fill that is written with six digits. */
  color?: string;
  width?: number;
  height?: number;
}

/** The text of a drawing in the colour and size that it is to have; 0 keeps the file's own. */
export const themedSvg = (svg: string, { color, width = 0, height = 0 }: Look) => {
  const coloured = color ? svg.replace(/fill="#[\da-f]{6}"/gi, `fill="${color}"`) : svg;
  const widened = width ? coloured.replace(/width="\d+"/, `width="${width}"`) : coloured;
  return height ? widened.replace(/height="\d+"/, `height="${height}"`) : widened;
};
