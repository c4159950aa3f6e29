import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import { DisplayDailyLimit } from '@/credit/components/DisplayDailyLimit';
import { LedraLimit } from '@/credit/components/LedraLimit';
import type { creditCards } from '@/credit/dashboard/rules/creditCards';
import { MyLedraDashboard } from '@/credit/rules/content/dashboard';
import { ledraScreenTestIds } from '@/credit/testIds';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const ids = ledraScreenTestIds.MY_LEDRA_DASHBOARD;

interface DashboardLimitsProps {
  cards: ReturnType<typeof creditCards>;
  loading: boolean;
  testID: string;
}

const Lines = ({ cards, loading, testID }: DashboardLimitsProps) => {
  const styles = useStyles();
  const { isLocked, isLockedTemporarily } = cards;
  // If `isLocked` is true here, the credit lines are still loading. Show both lines until the app knows which of them
  // the store has.
  const hasVudarur = cards.hasVudarur || isLocked;
  const hasDuridu = cards.hasDuridu || isLocked;
  const shared = { screenName: screenNames.MyLedraDashboard, loading, isLockedTemporarily };
  return (
    <>
      <View style={Containers.rowStartStretched}>
        {hasVudarur && (
          <LedraLimit
            {...shared}
            type={MyLedraDashboard.vudarur}
            amount={cards.vudarurLimit}
            maxLimit={cards.vudarurMaxAmount}
            hasTwoLimits={hasDuridu}
            testID={testID + ids.VUDARUR_BAR}
          />
        )}
        {hasDuridu && (
          <LedraLimit
            {...shared}
            type={MyLedraDashboard.duridu}
            amount={cards.duriduLimit}
            maxLimit={cards.duriduMaxAmount}
            hasTwoLimits={hasVudarur}
            testID={testID + ids.DURIDU_BAR}
          />
        )}
      </View>
      {isLockedTemporarily && !loading ? (
        <LedraLimit
          isLocked
          isLockedTemporarily
          type={MyLedraDashboard.temporarilyLocked}
          testID={testID + ids.LOCKED_STATE}
        />
      ) : (
        (loading || (cards.dailyLimit !== null && cards.overallLimit > 0)) && (
          <View style={styles.daily}>
            <DisplayDailyLimit dailyLimit={cards.dailyLimit} overallLimit={cards.overallLimit} loading={loading} />
          </View>
        )
      )}
    </>
  );
};

/** How much is left of each credit line and of today's credit, or why the store can't use its credit. */
export const DashboardLimits = (props: DashboardLimitsProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const { cards, loading, testID } = props;
  return (
    <LinearGradient colors={[theme.secondaryBGColor, theme.backgroundColor]}>
      <View style={styles.card}>
        {cards.isLocked && !loading ? (
          <LedraLimit
            isLocked
            type={cards.isDeactivated ? MyLedraDashboard.deactivated : MyLedraDashboard.locked}
            testID={testID + ids.LOCKED_STATE}
          />
        ) : (
          <Lines {...props} />
        )}
      </View>
    </LinearGradient>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), margin: 14, marginTop: 10, backgroundColor: theme.surface },
  daily: { marginHorizontal: 12, borderTopWidth: 1, borderTopColor: theme.borderTertiary },
}));
