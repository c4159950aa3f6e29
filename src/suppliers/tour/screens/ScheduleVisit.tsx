import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { TourFrame } from '@/suppliers/tour/components/TourFrame';
import { awarenessTestIds } from '@/suppliers/tour/testIds';
import { tourTexts as texts } from '@/suppliers/tour/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getRegularIcon, getSolidIcon } from '@/ui/icons/iconFamilies';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.Ld2Awareness.SelectPaySupplierSchedule;

/** Asks when the owner will go to a supplier. The answer is sent as an event, but not saved. */
const ScheduleVisit = ({ navigation }: ScreenProps<'ScheduleVisit'>) => {
  const styles = useStyles();
  const [chosen, setChosen] = useState('');
  const onPressContinue = () => {
    click_button({
      parameters: { current_screen_name: screenName, button_name: appStrings.CONTINUE, option_chosen: chosen },
    });
    navigation.navigate('FeatureUnlocked');
  };
  return (
    <TourFrame screenName={screenName} step={9} title={texts.KAILAN_MO_BALAK} description={texts.WE_WILL_REMIND}>
      <ScrollView style={styles.page} contentContainerStyle={styles.options} accessibilityRole="radiogroup">
        {Object.values(texts.VISIT_OPTIONS).map((option) => {
          const isChosen = option === chosen;
          return (
            <TouchableOpacity
              key={option}
              style={[styles.option, isChosen && styles.chosen]}
              activeOpacity={0.8}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => setChosen(option)}
            >
              <Text style={styles.text}>{option}</Text>
              <FAIcon
                icon={isChosen ? getSolidIcon(iconNames.CIRCLE_CHECK) : getRegularIcon(iconNames.CIRCLE)}
                size={24}
                color={isChosen ? styles.check.color : styles.ring.color}
              />
            </TouchableOpacity>
          );
        })}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={onPressContinue}
          isDisabled={!chosen}
          buttonTestID={awarenessTestIds.SCHEDULE_VISIT.CONTINUE}
        />
      </ScreenFoot>
    </TourFrame>
  );
};

export default ScheduleVisit;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  options: { gap: 8, padding: 14 },
  option: {
    ...cardEdge(theme),
    ...Containers.rowBetweenCenter,
    minHeight: 56,
    // The chosen option has a thicker border. This margin gives the other options the same size.
    margin: 1,
    paddingHorizontal: 12,
  },
  chosen: { margin: 0, borderWidth: 2, borderColor: theme.primaryBase },
  text: { ...Typography.regularText, ...TextSize.lead, color: theme.textHigh },
  check: { color: theme.positiveBase },
  ring: { color: theme.borderPrimary },
}));
