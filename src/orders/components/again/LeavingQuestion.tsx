import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { screenNames } from '@/contract/names/screenNames';
import type { Navigation } from '@/core/navigation';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { dispatch, read } from '@/core/state/store';
import { handleRepeatOrderRedirection, repeatOrderSlice } from '@/orders/state/repeatOrderSlice';
import { RepeatOrderRedirectModal } from './RepeatOrderRedirectModal';

const { all, isRepeatOrderFlow, showRedirectionModal } = repeatOrderSlice.selectors;
const stay = () => dispatch(handleRepeatOrderRedirection({}));
const endFlow = () => dispatch(handleRepeatOrderRedirection({ isRepeatOrderFlow: false }));

/**
 * Asks the owner whether to leave the list of previously ordered products, because the chosen ones aren't in the cart
 * yet. If a link opens another screen, the app doesn't ask.
 */
export const LeavingQuestion = ({
  navigation,
}: {
  navigation: Pick<Navigation, 'goBack' | 'navigate' | 'replace'>;
}) => {
  useScreenFocusEffect(
    useCallback(() => {
      stay();
      return () => {
        if (read(isRepeatOrderFlow)) endFlow();
      };
    }, []),
  );
  const isAsked = useSelector(showRedirectionModal);

  const leave = () => {
    const { routeToNavigate } = read(all);
    endFlow();
    if (routeToNavigate === 'Back') navigation.goBack();
    else if (routeToNavigate === 'Cart') {
      const params = { goToAccountHome: true, isRepeatOrderFlow: false };
      navigation.replace('Cart', { screen: 'OrderHome', params });
    } else {
      navigation.navigate('AccountHome');
      if (routeToNavigate === 'AccountHome') return;
      // Put the tab's name into the state, so that the tab bar opens this tab.
      dispatch(handleRepeatOrderRedirection({ routeToNavigate, goToBottomTab: true, isRepeatOrderFlow: false }));
    }
  };
  return isAsked ? (
    <RepeatOrderRedirectModal onCloseModal={stay} redirect={leave} screenName={screenNames.PreviouslyOrderedItems} />
  ) : null;
};
