import type { useOffersForYou } from '@/home/components/header/useOffersForYou';
import { Footer } from './Footer';
import { HomeMerchants } from './tiles/HomeMerchants';

interface LowerHomeProps {
  canOrder: boolean;
  offers: Pick<ReturnType<typeof useOffersForYou>, 'anchor' | 'setHasVouchers' | 'end'>;
}

/** The part of the home screen that the owner sees only after scrolling. */
export const LowerHome = ({ canOrder, offers }: LowerHomeProps) => (
  <>
    {canOrder && <HomeMerchants />}
    <Footer
      footerInnerContainerRef={offers.anchor}
      setHasVouchers={offers.setHasVouchers}
      onScrolledToEnd={offers.end}
    />
  </>
);
