import { View } from 'react-native';
import { DynamicViewType } from '@/contract/eServices';
import type { ReceiptOption } from '@/contract/records/biller';
import { getFormattedPesos } from '@/core/values/money';
import { costOf, receiptError, receiptFormat } from '@/eservices/bills/rules/receiptOptions';
import { billTexts as texts } from '@/eservices/bills/texts';
import { InputField } from '@/eservices/components/form/InputField';
import { isSMS } from '@/eservices/rules/billForm';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { createStyles } from '@/ui/theme/createStyles';

interface CommsOptionProps {
  item: ReceiptOption;
  position: number;
  onDataFilled: (item: ReceiptOption, position: number) => void;
  commsOptionID?: string;
}

/** One way to send the receipt. If the owner ticks it, a field for the customer's number or address appears. */
export const CommsOption = ({ item, position, onDataFilled, commsOptionID = '' }: CommsOptionProps) => {
  const styles = useStyles();
  const { comms_type, name, description, data_type, value, selected = false } = item;
  const isMessage = isSMS(comms_type);
  const cost = costOf(item);
  const change = (changed: Partial<ReceiptOption>) => {
    const option = { ...item, ...changed };
    onDataFilled({ ...option, error: receiptError(option) !== '' }, position);
  };
  return (
    <View style={styles.option}>
      <ZTCheckbox
        data={{ label: `${texts.SEND_VIA} ${name}${cost ? ` (+ ${getFormattedPesos(cost)})` : ''}`, value: selected }}
        onChecked={(_, __, isChecked) => change({ selected: isChecked })}
        useValueFromScreen
        checkBoxSize={30}
        ztCheckboxID={`${commsOptionID}-checkbox-${name}`}
      />
      {selected && (
        <InputField
          data={{
            key: comms_type,
            type: isMessage ? DynamicViewType.Phone : DynamicViewType.Text,
            label: description,
            value,
            maxLength: isMessage ? undefined : 100,
            required: true,
            ...receiptFormat(item),
          }}
          position={position}
          onDataEntry={({ value: entry = '' }) => change({ value: String(entry) })}
          inputFieldID={`${commsOptionID}-${data_type}-${comms_type}`}
          isFSMasked
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  option: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: theme.borderTertiary },
}));
