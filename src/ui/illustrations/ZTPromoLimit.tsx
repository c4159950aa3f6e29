import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, PromoTicket, Scene } from './scene';

/** A promo ticket with an exclamation mark. It tells the owner that a limit for promos has been reached. */
export const ZTPromoLimit = (props: DrawingProps) => (
  <Scene {...props} badge={{ x: 136, y: 84, color: useTheme().warningBase, sign: 'alert' }}>
    <PromoTicket x={98} y={62} scale={1.5} />
  </Scene>
);
