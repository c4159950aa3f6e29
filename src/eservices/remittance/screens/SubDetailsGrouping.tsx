import { ScrollView } from 'react-native';
import {
  enter_receiver_id,
  enter_sender_id,
  enter_signature,
  select_remittance_subgroup,
} from '@/analytics/events/eservices';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { RemittanceSubGroup } from '@/contract/records/remittance';
import { EntryFoot } from '@/eservices/components/form/EntryFoot';
import { Group } from '@/eservices/remittance/components/Group';
import { openRemittancePart } from '@/eservices/remittance/components/openRemittancePart';
import { RemittanceFrame } from '@/eservices/remittance/components/RemittanceFrame';
import { type RemittanceScreenProps, remittanceScreen } from '@/eservices/remittance/components/remittanceScreen';
import { containsSignatureKey, containsUserIDKey } from '@/eservices/remittance/rules/formData';
import { isSent, missingPart, openSubGroup } from '@/eservices/remittance/rules/groups';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';

const screenName = screenNames.Remittance.SubGroupScreen;

/** Shows the parts of one group of the partner's form, so that the owner can fill in each part. */
const SubDetailsGrouping = ({ remittance, navigation }: RemittanceScreenProps<'SubDetailsGrouping'>) => {
  const { partner, flow, group = '', group_title = '', sub_group = [], inputData } = remittance;
  const missing = missingPart(remittance, group, sub_group);

  const onPress = (part: RemittanceSubGroup) => {
    const about = { flow, group_title, provider: partner.long_name, current_screen_name: screenName };
    select_remittance_subgroup({ parameters: { ...about, subgroup_title: part.name } });
    if (containsUserIDKey(part.key)) (isSent(remittance) ? enter_sender_id : enter_receiver_id)({ parameters: about });
    if (containsSignatureKey(part.key)) enter_signature({ parameters: about });
    openRemittancePart(navigation, openSubGroup(remittance, part));
  };
  return (
    <RemittanceFrame
      heading={group_title}
      subHeading={partner.long_name}
      screenName={screenName}
      startKey={storageKeys.TTI_START_REMITTANCE_SUB_GROUP}
      provider={partner.long_name}
      flow={flow}
      testID="remittance-parts"
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.list}>
        {sub_group.map((part) => (
          <Group
            key={part.key}
            title={part.name}
            isFilled={inputData?.[group]?.[part.key] !== undefined}
            onPress={() => onPress(part)}
            testID={`remittance-part-${part.key}`}
          />
        ))}
      </ScrollView>
      <EntryFoot
        isComplete={!missing}
        hint={missing ? texts.FILL_IN(missing.name) : ''}
        onPress={navigation.goBack}
        testID="remittance-parts-continue-btn"
      />
    </RemittanceFrame>
  );
};

export default remittanceScreen(SubDetailsGrouping);

const styles = { page: { flex: 1 }, list: { paddingHorizontal: 14, paddingBottom: 24 } } as const;
