import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { TAB_NAMES, type TabName } from '@/contract/tabs';
import { isEservIntent, isLedraIntent } from '@/core/settings/editions';
import { dispatch } from '@/core/state/store';
import { brivoIntentSlice, setBrivoIntent } from '@/education/state/brivoIntentSlice';
import { useIsEserveFirst } from '@/eservices/components/useIsEserveFirst';
import { isEserveStore } from '@/profile/rules/storeStatus';
import { TabHint } from './TabHint';
import { texts } from './tabMenu';

const { BORROW, SERVICES } = TAB_NAMES;

/** On the welcome screen, the owner chooses loans or services. Returns the tab of the other one. */
const tabToShow = (intent: string, storeType?: string) => {
  if (isEserveStore(storeType) || isEservIntent(intent)) return BORROW;
  return isLedraIntent(intent) ? SERVICES : undefined;
};

interface Props {
  tab: TabName;
  children: ReactNode;
}

const Reminder = ({ tab, children }: Props) => {
  const intent = useSelector(brivoIntentSlice.selectors.brivoIntent);
  const { storeType } = useIsEserveFirst();
  if (tabToShow(intent, storeType) !== tab) return children;
  return (
    <TabHint
      text={tab === SERVICES ? texts.LOANS_AND_BILLS : texts.LOANS}
      onClose={() => dispatch(setBrivoIntent({ showIntentTooltip: false }))}
    >
      {children}
    </TabHint>
  );
};

/** Shows a hint about the service that the owner did not choose on the welcome screen, until the owner closes it. */
export const IntentTooltip = ({ tab, children }: Props) =>
  useSelector(brivoIntentSlice.selectors.showIntentTooltip) ? <Reminder tab={tab}>{children}</Reminder> : children;
