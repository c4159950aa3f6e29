import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { view_carousel } from '@/analytics/events/carousels';
import { screenHistory } from '@/analytics/screenHistory';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { slot } from '@/core/slots';
import { BottomTab } from './BottomTab';

declare module '@/core/feature' {
  interface Slots {
    /** Redraws its child when the early-morning deals begin and end. */
    MorningDeals: { children: (isRunning: boolean) => ReactNode };
  }
}

type Props = ComponentProps<typeof BottomTab>;

const HomeTab = (props: Props) => {
  const { isSevenAmDeals } = props;
  useEffect(() => {
    if (!isSevenAmDeals) return;
    view_carousel().runEventViewCarousel({
      name_of_carousel: CarouselNames.SEVEN_AM_DEALS_NAVBAR,
      current_screen_name: screenHistory().currentScreen,
    });
  }, [isSevenAmDeals]);
  return <BottomTab {...props} />;
};

/** The home tab, which shows the early-morning deals while they last. */
export const HomeTabSale = (props: Omit<Props, 'isSevenAmDeals'>) => {
  const MorningDeals = slot('MorningDeals');
  if (!MorningDeals) return <BottomTab {...props} />;
  return <MorningDeals>{(isRunning) => <HomeTab {...props} isSevenAmDeals={isRunning} />}</MorningDeals>;
};
