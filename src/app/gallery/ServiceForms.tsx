import { useState } from 'react';
import type { FormField } from '@/contract/records/form';
import { DynamicView } from '@/eservices/components/DynamicView';
import { BillsErrorModal } from '@/eservices/components/form/BillsErrorModal';
import { BillsPaymentTutorial } from '@/eservices/components/form/BillsPaymentTutorial';
import { HeaderWithSubHeading } from '@/eservices/components/HeaderWithSubHeading';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Sample } from './Sample';

const options = ['Marilao', 'Bocaue'].map((label) => ({ label, value: label }));
const account = { key: '204011', fields: [{ field: 'account', value: '204011' }], searchitemId: '1' };

const form: FormField[] = [
  { key: 'account', type: 'text', label: 'Account number', is_scannable: true, autoSuggestData: [account] },
  { key: 'phone', type: 'phone', label: 'Mobile number', value: '9185550100' },
  { key: 'amount', type: 'number', label: 'Amount', value: '1250.50', shownError: 'Your balance is too low.' },
  { key: 'kind', type: 'radio', label: 'Branch', options },
  { key: 'branch', type: 'spinner', label: 'Other branch', options },
  { key: 'due', type: 'calendar', label: 'Due date' },
  { key: 'late', type: 'checkbox', label: 'It is past its due date' },
  { key: 'fixed', type: 'text', label: 'Region', value: 'Bulacan', editable: false },
];

export const ServiceForms = () => {
  const [isExplained, setExplained] = useState(false);
  const [isRefused, setRefused] = useState(false);
  return (
    <>
      <Sample name="HeaderWithSubHeading">
        <HeaderWithSubHeading heading="Padala Agad" subHeading="Send money" />
      </Sample>
      <Sample name="DynamicView">
        <DynamicView formFields={form} onDataFilled={() => {}} />
      </Sample>
      <Sample name="BillsPaymentTutorial">
        <BillsPaymentTutorial
          text="The account number stands at the top of the bill."
          showToolTip={isExplained}
          onToolTipClose={() => setExplained(false)}
        >
          <LargeButton label="Explain" onPress={() => setExplained(true)} />
        </BillsPaymentTutorial>
      </Sample>
      <Sample name="BillsErrorModal">
        <LargeButton isPlain label="Refuse" onPress={() => setRefused(true)} />
        {isRefused && <BillsErrorModal onTryAgainClicked={() => setRefused(false)} />}
      </Sample>
    </>
  );
};
