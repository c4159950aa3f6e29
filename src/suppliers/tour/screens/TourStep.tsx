import { useState } from 'react';
import { Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { view_screen } from '@/analytics/screenHistory';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';
import { leaveTour } from '@/suppliers/tour/components/leaveTour';
import { TextWithQRPh } from '@/suppliers/tour/components/TextWithQRPh';
import { TourFrame } from '@/suppliers/tour/components/TourFrame';
import { TourPicture } from '@/suppliers/tour/components/TourPicture';
import { type TourStepName, tourStep } from '@/suppliers/tour/rules/awarenessContent';
import { awarenessTestIds } from '@/suppliers/tour/testIds';
import { tourTexts as texts } from '@/suppliers/tour/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

/** The button of the last step, for an owner who has taken the tour before. */
const finish = { label: texts.COMPLETE, testID: `${awarenessTestIds.PAYMENT_CONFIRMATION}-complete-btn` };

/** One step of the tour. To go on, the owner taps the picture or presses the button at the foot. */
const TourStep = ({ route: { name }, navigation }: ScreenProps<TourStepName>) => {
  const styles = useStyles();
  const { step, title, titleEnd, description, states, next } = tourStep(name as TourStepName);
  const [first, second] = states;
  const [isFurther, setFurther] = useState(false);
  const state = (isFurther && second) || first;
  const isUnlocked = arePaySuppliersUnlocked();
  const isEnd = name === 'ReviewSuccess' && isUnlocked;

  const goOn = () => {
    const { screenName, button } = state;
    click_button({
      parameters: { current_screen_name: screenName, button_name: isEnd ? finish.label : button },
    });
    if (second && !isFurther) {
      const parameters = { current_screen_name: second.screenName, previous_screen_name: screenName };
      view_screen({ parameters, screenName: second.screenName });
      setFurther(true);
    } else if (isEnd) leaveTour();
    else navigation.navigate(next);
  };

  return (
    <TourFrame
      screenName={first.screenName}
      step={step}
      title={titleEnd ? <TextWithQRPh before={title} after={titleEnd} /> : title}
      description={description}
      onPressBack={name === 'GoToSuppliers' && isUnlocked ? leaveTour : undefined}
    >
      <TouchableOpacity
        style={styles.picture}
        activeOpacity={0.9}
        disabled={!state.hint}
        accessibilityRole={state.hint ? 'button' : 'image'}
        accessibilityLabel={state.hint}
        onPress={goOn}
        {...getID(state.hint ? state.testID : second && first.testID)}
      >
        <TourPicture name={state.picture} />
        {state.hint && <Text style={styles.hint}>{state.hint}</Text>}
      </TouchableOpacity>
      {!state.hint && (
        <ScreenFoot>
          <LargeButton
            label={isEnd ? finish.label : appStrings.CONTINUE}
            onPress={goOn}
            rightIconComponent={
              state.hasArrow && <FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.onButton.color} />
            }
            buttonTestID={isEnd ? finish.testID : state.testID}
          />
        </ScreenFoot>
      )}
    </TourFrame>
  );
};

export default TourStep;

const useStyles = createStyles((theme) => ({
  picture: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  hint: {
    ...Typography.semiBoldText,
    ...TextSize.lead,
    marginBottom: 24,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 22,
    overflow: 'hidden',
    color: theme.colorBGTextHigh,
    backgroundColor: theme.primaryBase,
  },
  onButton: { color: theme.colorBGTextHigh },
}));
