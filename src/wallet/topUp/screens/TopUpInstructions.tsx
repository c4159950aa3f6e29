import { useMemo, useState } from 'react';
import { Animated, Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { titleCase } from '@/core/values/textHelpers';
import { copyText } from '@/platform/device/clipboard';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTHeader } from '@/ui/header/ZTHeader';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Toast } from '@/ui/overlays/Toast';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { walletTestIds } from '@/wallet/testIds';
import { CopyDetails } from '@/wallet/topUp/components/CopyDetails';
import { InstructionWithBubble } from '@/wallet/topUp/components/InstructionWithBubble';
import { useInstructionsTTI } from '@/wallet/topUp/components/useInstructionsTTI';
import { depositTexts as texts } from '@/wallet/topUp/depositTexts';
import { getSteps, splitSteps } from '@/wallet/topUp/rules/steps';

const screenName = screenNames.TopupTokaraActivity;
const headerHeight = 56;

/** The steps of a deposit, with the details that the owner must enter at the bank. */
const TopUpInstructions = ({ route: { params } }: ScreenProps<'TopUpInstructions'>) => {
  const { topUpOption, buttonText, onPressPrimaryButton, copyInstructionDetails: copy, showToastSuccess } = params;
  const { showLeftIcon = false, leftIcon = 'arrow-up-from-line' } = params;
  const { showRightIcon = true, rightIcon = 'arrow-right' } = params;
  const { heading, title = heading } = topUpOption;
  const styles = useStyles();
  const [copied, setCopied] = useState('');
  const scrolled = useMemo(() => new Animated.Value(0), []);
  useInstructionsTTI({
    current_screen_name: screenName,
    componentName: ttiComponentNames.MY_TOKARA.tokaraTopUpKayShipper,
    ttiTimeStart: params.ttiTimeStart,
  });

  const fade = (end: number, from: number, to: number) =>
    scrolled.interpolate({ inputRange: [0, end], outputRange: [from, to], extrapolate: 'clamp' });
  const onCopy = async ({ label, value }: { label: string; value: string }) => {
    if (!(await copyText(value))) return;
    const message = texts.COPIED(titleCase(label));
    if (copy?.showSuccessToast) setCopied(message);
    else Toast({ message, kind: 'good' });
  };

  const steps = getSteps(topUpOption);
  const copyAt = copy ? splitSteps(topUpOption.instructions1).length - 1 : -1;
  const icon = (name: string) => <FAIcon icon={name} size={15} color={styles.icon.color} />;
  return (
    <SimpleTemplate screenName={screenName} showHeader={false} testID={heading}>
      <ZTHeader
        text={title}
        testID={heading}
        showRightIcon={false}
        customHeaderStyles={styles.header}
        textStyles={[styles.small, { opacity: fade(headerHeight, 0, 1) }]}
      />
      <Animated.ScrollView
        contentContainerStyle={styles.page}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver: false })}
      >
        <Animated.Text style={[styles.title, { opacity: fade(headerHeight / 3, 1, 0) }]}>{title}</Animated.Text>
        <Text style={styles.subTitle}>{texts.INSTRUCTIONS}</Text>
        {steps.map((step, index) => {
          const [before, after] = step.split(';');
          return (
            <InstructionWithBubble key={step} number={index + 1} normalText={step} noLine={index === steps.length - 1}>
              {copy && index === copyAt ? (
                <>
                  <Text style={styles.step}>{before}</Text>
                  <CopyDetails details={[copy.firstDetails, copy.secondDetails]} onCopy={onCopy} testID={heading} />
                  {after ? <Text style={styles.step}>{after.trim()}</Text> : null}
                </>
              ) : undefined}
            </InstructionWithBubble>
          );
        })}
      </Animated.ScrollView>
      {showToastSuccess ? <ZTFlashMessage title={copied} show={copied !== ''} onClose={() => setCopied('')} /> : null}
      {buttonText ? (
        <ScreenFoot>
          <LargeButton
            label={buttonText}
            onPress={() => {
              click_button({
                parameters: { 'Button Name': ButtonNames.BDO_TOP_UP, current_screen_name: screenName },
              });
              onPressPrimaryButton?.();
            }}
            iconComponent={showLeftIcon ? icon(leftIcon) : null}
            rightIconComponent={showRightIcon ? icon(rightIcon) : null}
            buttonTestID={heading + walletTestIds.BUTTONS.SUBMIT_BUTTON}
          />
        </ScreenFoot>
      ) : null}
    </SimpleTemplate>
  );
};

export default TopUpInstructions;

const useStyles = createStyles((theme) => ({
  header: { height: headerHeight, paddingVertical: 2, backgroundColor: theme.surface },
  small: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  page: { paddingHorizontal: 14, paddingBottom: 24 },
  title: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  subTitle: { ...Typography.boldText, ...TextSize.lead, marginTop: 4, marginBottom: 12, color: theme.textHigh },
  step: { ...Typography.regularText, ...TextSize.text, color: theme.textHigh },
  icon: { color: theme.colorBGTextHigh },
}));
