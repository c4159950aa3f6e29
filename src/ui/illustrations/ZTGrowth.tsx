import { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, Scene } from './scene';

/** Rising columns with an arrow above them. */
export const ZTGrowth = (props: DrawingProps) => {
  const theme = useTheme();
  return (
    <Scene {...props}>
      <Path d="M58 88H76V112H58Z" fill={theme.warningLight} />
      <Path d="M84 72H102V112H84Z" fill={theme.warningBase} />
      <Path d="M110 56H128V112H110Z" fill={theme.primaryBase} />
      <Path
        d="M56 66L78 48L92 56L128 24M112 24H128V40"
        stroke={theme.positiveBase}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Scene>
  );
};
