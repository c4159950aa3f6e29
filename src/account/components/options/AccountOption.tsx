import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

export interface AccountOptionProps {
  textTitle: string;
  subTitle?: string;
  handlePress?: () => unknown;
  /** Shown at the right end of the row, before the arrow. */
  pillComponent?: ReactNode;
  /** Added to the event that reports a press on the row. */
  additionalParameters?: object;
  loading?: boolean;
  /** Runs if the owner presses the back button while the row is loading. */
  onLeaveWait?: () => void;
  testId?: string;
}

/** A row of the account tab. A press usually opens a screen. */
export const AccountOption = ({
  textTitle,
  subTitle,
  handlePress,
  pillComponent,
  additionalParameters,
  loading = false,
  onLeaveWait,
  testId,
}: AccountOptionProps) => {
  const styles = useStyles();
  const press = () => {
    click_button({
      parameters: {
        button_name: textTitle,
        current_screen_name: screenNames.AccountActivity,
        ...additionalParameters,
      },
    });
    handlePress?.();
  };
  return (
    <TouchableOpacity style={styles.row} onPress={press} accessibilityRole="button" {...getID(testId)}>
      <View style={styles.words}>
        <Text style={styles.title}>{textTitle}</Text>
        {subTitle ? <Text style={styles.hint}>{subTitle}</Text> : null}
      </View>
      {pillComponent}
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={18} color={styles.hint.color} />
      <LoadingModal show={loading} onCloseModal={onLeaveWait} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 14,
    backgroundColor: theme.surface,
  },
  words: { flex: 1 },
  title: { ...Typography.mediumText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  hint: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));
