/** The text of a drawing; nothing when it can't be had. */
export const readSvg = (address: string): Promise<string> =>
  fetch(address).then(
    (answer) => (answer.ok ? answer.text() : ''),
    () => '',
  );

/** A drawing by its text, as a picture: no script in it ever runs. */
export const SvgDrawing = ({ svg }: { svg: string }) => (
  <img src={`data:image/svg+xml,${encodeURIComponent(svg)}`} alt="" />
);
