import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isEserveStore } from '@/account/rules/storeStatus';
import { TAB_NAMES, type TabName } from '@/contract/tabs';
import { isEservIntent, isLedraIntent } from '@/core/settings/editions';
import { dispatch } from '@/core/store';
import { brivoIntentSlice, setBrivoIntent } from '@/education/state/brivoIntentSlice';
import { useIsEserveFirst } from '@/eservices/components/useIsEserveFirst';
import { WalkthroughTooltip } from '@/ui/components/WalkthroughTooltip';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';
import { texts } from './tabMenu';

const { BORROW, SERVICES } = TAB_NAMES;

/** The tab of what the owner did not choose on the welcome screen. */
const tabToShow = (intent: string, storeType?: string) => {
  if (isEserveStore(storeType) || isEservIntent(intent)) return BORROW;
  return isLedraIntent(intent) ? SERVICES : undefined;
};

const build = (theme: Palette) =>
  ({
    place: { flex: 1 },
    words: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.lightBGHigh },
  }) as const;

interface Props {
  tab: TabName;
  children: ReactNode;
}

const Reminder = ({ tab, children }: Props) => {
  const styles = useStyles(build);
  const intent = useSelector(brivoIntentSlice.selectors.brivoIntent);
  const { storeType } = useIsEserveFirst();
  if (tabToShow(intent, storeType) !== tab) return children;
  return (
    <View style={styles.place}>
      <WalkthroughTooltip
        isVisible
        placement="above"
        content={<Text style={styles.words}>{tab === SERVICES ? texts.LOANS_AND_BILLS : texts.LOANS}</Text>}
        onClose={() => dispatch(setBrivoIntent({ showIntentTooltip: false }))}
      >
        {children}
      </WalkthroughTooltip>
    </View>
  );
};

/** Reminds the owner once of the tab that was not chosen. */
export const IntentTooltip = ({ tab, children }: Props) =>
  useSelector(brivoIntentSlice.selectors.showIntentTooltip) ? <Reminder tab={tab}>{children}</Reminder> : children;
