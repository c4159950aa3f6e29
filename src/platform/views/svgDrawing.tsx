import { fetchText, SvgXml } from 'react-native-svg';

/** Loads the text of an SVG. Empty if that fails. */
export const readSvg = (address: string): Promise<string> =>
  fetchText(address).then(
    (text) => text ?? '',
    () => '',
  );

/** Draws an SVG from its text. If the text is invalid, it draws nothing. */
export const SvgDrawing = ({ svg }: { svg: string }) => <SvgXml xml={svg} onError={() => {}} />;
