import { ScrollView } from 'react-native';
import { select_remittance_group } from '@/analytics/events/eservices';
import { setTTIStartTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { RemittanceGroup } from '@/contract/records/remittance';
import { useDraftElsewhere } from '@/core/drafts';
import { EntryFoot } from '@/eservices/components/form/EntryFoot';
import { reportCheckout } from '@/eservices/remittance/components/events';
import { Group } from '@/eservices/remittance/components/Group';
import { openRemittancePart } from '@/eservices/remittance/components/openRemittancePart';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { getModifiedGroups, hasPictures, openGroup, withoutPictures } from '@/eservices/remittance/rules/groups';
import { keepRemittance } from '@/eservices/remittance/state/remittance';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { draftOf } from '@/eservices/rules/draftOf';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';

const screenName = screenNames.RemittanceDetailsActivity;

/** Shows the groups of the partner's form. */
const DetailsGrouping = ({ remittance, navigation }: RemittanceScreenProps<'DetailsGrouping'>) => {
  const { partner, flow } = remittance;
  const groups = getModifiedGroups(remittance);
  const missing = groups.find(({ isFilled }) => !isFilled);
  useDraftElsewhere(draftOf({ selectedMerchant: remittance }), {
    read: () => withoutPictures(remittance.inputData),
    restore: (inputData) => keepRemittance({ ...remittance, inputData }),
  });

  const onPress = (group: RemittanceGroup) => {
    select_remittance_group({
      parameters: { flow, group_title: group.title, provider: partner.long_name, current_screen_name: screenName },
    });
    openRemittancePart(navigation, openGroup(remittance, group));
  };
  const onContinueClicked = () => {
    reportCheckout(remittance);
    if (hasPictures(remittance)) {
      setTTIStartTime({ key: storageKeys.TTI_START_REMITTANCE_VALIDATION });
      return navigation.navigate('RemittanceValidateScreen');
    }
    setTTIStartTime({ key: storageKeys.TTI_START_REMITTANCE_CONFIRM_DETAILS });
    navigation.navigate('RemittanceConfirmDetailsScreen');
  };
  return (
    <RemittanceFrame
      heading={partner.long_name}
      subHeading={flow}
      screenName={screenName}
      startKey={storageKeys.TTI_START_REMITTANCE_PARTNER_DETAILS}
      provider={partner.long_name}
      flow={flow}
      testID="remittance-groups"
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.list}>
        {!groups.length && <ZTEmptyList message={texts.NO_FORM} />}
        {groups.map((group) => (
          <Group
            key={group.key}
            title={group.title}
            isFilled={group.isFilled}
            onPress={() => onPress(group)}
            testID={`remittance-group-${group.key}`}
          />
        ))}
      </ScrollView>
      <EntryFoot
        isComplete={groups.length > 0 && !missing}
        hint={missing ? texts.FILL_IN(missing.title) : ''}
        onPress={onContinueClicked}
        testID="remittance-groups-continue-btn"
      />
    </RemittanceFrame>
  );
};

export default remittanceScreen(DetailsGrouping);

const styles = { page: { flex: 1 }, list: { paddingHorizontal: 14, paddingBottom: 24 } } as const;
