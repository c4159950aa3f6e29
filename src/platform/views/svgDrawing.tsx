import { fetchText, SvgXml } from 'react-native-svg';

/** The text of a drawing; nothing when it can't be had. */
export const readSvg = (address: string): Promise<string> =>
  fetchText(address).then(
    (text) => text ?? '',
    () => '',
  );

/** A drawing by its text. What can't be drawn is left out. */
export const SvgDrawing = ({ svg }: { svg: string }) => <SvgXml xml={svg} onError={() => {}} fallback={<></>} />;
