import { useTheme } from '@/ui/theme/themeContext';
import { type DrawingProps, PromoTicket, Scene } from './scene';

/** A promo that is more than can be given. */
export const ZTPromoLimit = (props: DrawingProps) => (
  <Scene {...props} badge={{ x: 136, y: 84, color: useTheme().warningBase, sign: 'alert' }}>
    <PromoTicket x={98} y={62} scale={1.5} />
  </Scene>
);
