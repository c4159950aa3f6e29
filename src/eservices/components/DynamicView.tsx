import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { BillSuggestion, FormField } from '@/contract/records/form';
import { isBillers } from '@/core/eServices/serviceTests';
import type { StartTime } from '@/core/routes';
import { parseJSONObjectString, toJSONStringify } from '@/core/values/json';
import { checkAndEnableCheckoutButton, getOwnNumber, isTextInput } from '@/eservices/rules/billForm';
import { FormControl, type FormHandlers, type FormLook } from './form/FormControl';

interface DynamicViewProps<Field extends FormField = FormField> extends FormLook {
  /** The fields to show. If the screen passes a new list, the form forgets what was typed. */
  formFields: readonly Field[];
  /**
   * Runs after every entry. It gets three values: whether the form is complete, all fields, and the index of the
   * changed field.
   */
  onDataFilled: (isComplete: boolean, formFields: readonly Field[], position: number) => void;
  /** Fills the form from a scanned code, or from a customer's earlier bill. */
  setQRData?: (text: string, isSuggestion?: boolean, suggestion?: BillSuggestion) => void;
  /** Handles a press on a checkbox. Without it, the form changes the field itself. */
  onChecked?: (field: Field, position: number, isChecked?: boolean) => void;
  onAmountFocussed?: () => void;
  /** Called with the distance from the top of the form to the field that has the focus. */
  onScrollViewOffset?: (offset: number) => void;
  /**
   * The time when the screen was opened, in seconds. With it, the form of a bill reports how long it took to appear.
   */
  ttiTimeStart?: StartTime;
}

/** Reports once how long the form of a bill took to appear. */
const useFormTiming = (isShown: boolean, startTime: StartTime | undefined, current_screen_name: string) => {
  const { eService = '', selectedMerchant } = usePaymentDetailsSelector().selectedMerchantData;
  const isReported = useRef(false);
  useEffect(() => {
    if (!isShown || !startTime || isReported.current || !isBillers(eService)) return;
    isReported.current = true;
    callTTIEvent({
      current_screen_name,
      startTime,
      service: eService,
      provider: String(selectedMerchant?.id ?? ''),
      componentName: ttiComponentNames.BILLER_PAYMENT_ACTIVITY.billerPaymentForm,
      previousScreenName: screenHistory().previousScreen ?? '',
    });
  }, [isShown]);
  return eService;
};

/** Shows a form whose fields come from the server. */
export const DynamicView = <Field extends FormField>(props: DynamicViewProps<Field>) => {
  const { formFields, onDataFilled, setQRData, onChecked, onAmountFocussed, onScrollViewOffset, ...shown } = props;
  const { ttiTimeStart, ...look } = shown;
  const [given, setGiven] = useState(formFields);
  const [fields, setFields] = useState(formFields);
  if (given !== formFields) {
    setGiven(formFields);
    setFields(formFields);
  }
  const eServiceType = useFormTiming(fields.length > 0, ttiTimeStart, look.screenName ?? '');

  // The handlers below are made only once, so that typing in one field doesn't redraw the others. They read the latest
  // fields and props from this ref.
  const now = useRef({ fields, props });
  useLayoutEffect(() => {
    now.current = { fields, props };
  });
  const [handlers] = useState((): FormHandlers => {
    const ownNumber = getOwnNumber();
    const inputs: (TextInput | null)[] = [];
    const offsets: number[] = [];
    const focusNext = (position: number) => {
      const next = now.current.fields[position + 1];
      if (next && isTextInput(next)) inputs[position + 1]?.focus();
    };
    return {
      onDataEntry: (changed, position = 0, isAutomatic = false) => {
        // Several fields may change at the same moment, so apply each change to the latest list.
        const list = now.current.fields.map((field, index) =>
          index === position ? { ...field, ...changed } : field,
        ) as readonly Field[];
        now.current = { ...now.current, fields: list };
        setFields(list);
        now.current.props.onDataFilled(checkAndEnableCheckoutButton(list, ownNumber), list, position);
        const field = list[position];
        if (!isAutomatic && field && !isTextInput(field)) focusNext(position);
      },
      onChecked: (field, position = 0, isChecked) => {
        const { onChecked: take } = now.current.props;
        if (take) take(field as Field, position, isChecked);
        else handlers.onDataEntry(field, position, isChecked);
      },
      setQRData: (...data) => now.current.props.setQRData?.(...data),
      awaitQRData: () => {
        const before = now.current.fields;
        return (text) => {
          const { fields, props } = now.current;
          const entered = fields
            .filter(({ value }, position) => value !== before[position]?.value)
            .map(({ key }) => key);
          const told = Object.entries(parseJSONObjectString(text)).filter(([key]) => !entered.includes(key));
          if (told.length) props.setQRData?.(toJSONStringify(Object.fromEntries(told)));
        };
      },
      onAmountFocussed: () => now.current.props.onAmountFocussed?.(),
      onFocus: (position) => now.current.props.onScrollViewOffset?.(offsets[position] ?? 0),
      focusNext,
      noteInput: (position, input) => {
        inputs[position] = input;
      },
      noteOffset: (position, offset) => {
        offsets[position] = offset;
      },
    };
  });
  return fields.map((field, position) => (
    <FormControl
      key={field.key}
      field={field}
      position={position}
      isLast={position === fields.length - 1}
      handlers={handlers}
      eServiceType={eServiceType}
      {...look}
    />
  ));
};
