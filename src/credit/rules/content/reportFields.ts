import { FormFieldType } from '@/contract/eServices';
import { billTexts as texts } from '@/credit/billTexts';
import { type LedraIconKey, ledraIcons } from '@/credit/rules/ledraIcons';

interface ReportField {
  name: string;
  label: string;
  icon?: LedraIconKey;
}

/** What the report of a wrong collection asks for. */
export const reportFields: readonly ReportField[] = [
  { name: FormFieldType.AMOUNT, label: texts.REPORTED_AMOUNT, icon: ledraIcons.PESO_SIGN },
  { name: 'shipper_name', label: texts.REPORTED_SHIPPER },
  { name: FormFieldType.DATE, label: texts.REPORTED_DATE, icon: ledraIcons.CALENDAR },
];
