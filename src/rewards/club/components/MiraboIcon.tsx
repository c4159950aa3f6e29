import Svg, { Path } from 'react-native-svg';

interface MiraboIconProps {
  width?: number;
  height?: number;
  fillColor?: string;
  /** The colour of the ticket at the back. */
  bgColor: string;
}

/** The club's icon: two tickets, the front one with a star. */
export const MiraboIcon = ({ width = 24, height = 24, fillColor = '', bgColor }: MiraboIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 25 22" fill="none">
    <Path d="M1.8 3.3H17.8L16.8 8.3L17.8 13.3H1.8L2.8 8.3Z" fill={bgColor} />
    <Path
      d="M5.8 5.3H19.8A2 2 0 0 1 21.8 7.3V9.3A2 2 0 0 0 21.8 13.3V15.3A2 2 0 0 1 19.8 17.3H5.8A2 2 0 0 1 3.8 15.3V13.3A2 2 0 0 0 3.8 9.3V7.3A2 2 0 0 1 5.8 5.3Z"
      stroke={fillColor}
      strokeWidth={1.5}
    />
    <Path
      d="M12.8 8.1L13.7 10.1L15.8 10.3L14.2 11.7L14.7 13.8L12.8 12.7L10.9 13.8L11.4 11.7L9.8 10.3L11.9 10.1Z"
      fill={fillColor}
    />
  </Svg>
);
