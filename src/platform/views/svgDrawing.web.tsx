/** Loads the text of an SVG. Empty if that fails. */
export const readSvg = (address: string): Promise<string> =>
  fetch(address).then(
    (answer) => (answer.ok ? answer.text() : ''),
    () => '',
  );

/** Draws an SVG from its text. It is drawn as a picture, so that no script in it can run. */
export const SvgDrawing = ({ svg }: { svg: string }) => (
  <img src={`data:image/svg+xml,${encodeURIComponent(svg)}`} alt="" />
);
