import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { click_button, click_popup_button, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { usePending } from '@/core/usePending';
import { ClubFrame } from '@/rewards/club/components/ClubFrame';
import { PackageListItem } from '@/rewards/club/components/PackageListItem';
import { getReferralCode } from '@/rewards/club/requests/invitations';
import { miraboClubTestIds } from '@/rewards/club/testIds';
import { texts } from '@/rewards/club/texts';
import { ShareViaUI } from '@/rewards/referral/components/ShareViaUI';
import { tellFailure } from '@/services/requests/tellFailure';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.MiraboPackageSelection;
const ids = miraboClubTestIds.PACKAGE_SELECTION_SCREEN;
const buttons = ButtonNames.MiraboInviteSuki;
const popUp = { 'Popup Name': popUpNames.ShareReferralCode, current_screen_name: screenName };

const report = (button: string) =>
  click_button({ parameters: { 'Button Name': button, current_screen_name: screenName } });

/** The owner chooses the promos for a new customer, and how to send the invitation. */
const MiraboPackageSelection = ({ route: { params } }: ScreenProps<'MiraboPackageSelection'>) => {
  const styles = useStyles();
  const { packages = [] } = params;
  const [chosen, setChosen] = useState(packages[0]?.id ?? '');
  const [code, setCode] = useState('');
  const sheet = useRef<BottomSheet>(null);
  const { pending, waitFor } = usePending();

  const makeLink = async () => {
    try {
      setCode(await getReferralCode(chosen));
      view_popup({ parameters: popUp });
      showBottomSheetByRef(sheet);
    } catch (failure) {
      tellFailure(failure);
    }
  };
  const invite = () => {
    report(buttons.INVITE_SUKI_TO_SIGN_UP);
    waitFor('code', makeLink);
  };
  const close = () => {
    click_popup_button({ parameters: { ...popUp, 'Button Name': ButtonNames.CLOSE } });
    closeBottomSheetByRef(sheet);
  };

  return (
    <ClubFrame
      screenName={screenName}
      title={texts.INVITE_SUKI}
      helpID={ids.FAQ_BTN}
      onPressHelp={() => report(buttons.FAQ)}
    >
      <ZTFlatList
        data={packages}
        extraData={chosen}
        numColumns={2}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <>
            <View style={styles.half}>
              <PackageListItem
                packageBundle={item}
                selectedPackage={chosen}
                // The code that is loading is for the chosen package.
                updateSelectedPackage={(id) => pending === '' && setChosen(id)}
              />
            </View>
            {index === packages.length - 1 && index % 2 === 0 && <View style={styles.half} />}
          </>
        )}
        contentContainerStyle={styles.list}
        columnWrapperStyle={styles.row}
        ListHeaderComponent={
          <View>
            <Text style={styles.title} accessibilityRole="header">
              {texts.ALING_ITEMS_ANG_NAIS_MO_LAGYAN_NG_PROMO}
            </Text>
            <Text style={styles.text}>{texts.PUMILI_LAMANG_AT_ISHARE_KAY_SUKI}</Text>
            <Text style={styles.text}>{texts.MAREREDEEM_ITO_PAGKA_SIGNUP}</Text>
          </View>
        }
      />
      <ScreenFoot>
        <LargeButton
          label={texts.INVITE_SUKI_TO_SIGN_UP}
          rightIconComponent={<FAIcon icon={iconNames.SHARE} size={18} color={styles.icon.color} />}
          onPress={invite}
          isLoading={pending !== ''}
          buttonTestID={ids.INVITE_SUKI_TO_SIGNUP_BTN}
        />
      </ScreenFoot>
      <ZTBottomSheet isBare ref={sheet} maxHeight={420}>
        <ShareViaUI referralCode={code} onClose={close} screenName={screenName} />
      </ZTBottomSheet>
    </ClubFrame>
  );
};

export default MiraboPackageSelection;

const useStyles = createStyles((theme) => ({
  list: { gap: 8, paddingHorizontal: 14, paddingBottom: 16 },
  row: { gap: 8 },
  half: { flex: 1 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  icon: { color: theme.colorBGTextHigh },
}));
