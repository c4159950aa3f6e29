import { memo, type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { iconNames } from '@/contract/names/iconNames';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { pickDate } from '@/platform/device/datePicker';
import { FAIcon } from '@/ui/icons/FAIcon';
import { createStyles } from '@/ui/theme/createStyles';
import { FieldFrame } from './FieldFrame';
import { fieldText } from './fieldText';

export interface DateField {
  label?: string;
  value?: string;
  default_value?: string;
  editable?: boolean;
  /** Other data that the form stores with the field. */
  [member: string]: unknown;
}

interface ZTCalendarProps {
  data: DateField;
  /** The format of the date that `onDataEntry` gets. */
  formatString?: string;
  /** The position of the field in its form. */
  position?: number;
  /** Called with the field and its new value. `isAutomatic` is true if the field set the value itself. */
  onDataEntry: (field: DateField, position?: number, isAutomatic?: boolean) => void;
  leftComponent?: ReactNode;
  isTodayMaxDate?: boolean;
  displayMode?: 'default' | 'spinner';
  ztCalendarID?: string;
  containerStyles?: StyleProp<ViewStyle>;
  contentStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  labelStyles?: StyleProp<TextStyle>;
}

/**
 * The date that the field shows first. If the field has no value, this is today. If its value isn't a date, this is
 * empty.
 */
const givenDate = ({ value, default_value }: DateField, format: string) => {
  const given = value || default_value;
  if (!given?.trim()) return formatDate(new Date(), format);
  return formatDate(given, format, format) ? given : '';
};

const Calendar = ({
  data,
  formatString = dateFormats.yyyyMmDd,
  position,
  onDataEntry,
  leftComponent,
  isTodayMaxDate = false,
  displayMode = 'default',
  ztCalendarID,
  containerStyles,
  contentStyles,
  textStyles,
  labelStyles,
}: ZTCalendarProps) => {
  const styles = useStyles();
  const [date, setDate] = useState(() => givenDate(data, formatString));
  useEffect(() => {
    const value = givenDate(data, formatString);
    setDate(value);
    onDataEntry({ ...data, value }, position, true);
  }, [data.value]);

  const choose = async () => {
    const shown = formatDate(date, dateFormats.yyyyMmDd, formatString);
    const chosen = await pickDate({
      value: shown ? new Date(`${shown}T00:00:00`) : undefined,
      latest: isTodayMaxDate ? new Date() : undefined,
      style: displayMode === 'spinner' ? 'spinner' : 'calendar',
    });
    if (!chosen) return;
    const value = formatDate(chosen, formatString);
    setDate(value);
    onDataEntry({ ...data, value }, position);
  };
  const text = date || data.default_value;
  return (
    <FieldFrame
      label={data.label}
      containerStyles={containerStyles}
      contentStyles={contentStyles}
      labelStyles={labelStyles}
      isTouched={Boolean(date)}
      isDisabled={data.editable === false}
      isPressDisabled={data.editable === false}
      onPress={choose}
      pressLabel={[data.label, text].filter(Boolean).join(', ')}
      frameID={ztCalendarID}
    >
      {leftComponent ?? <FAIcon icon={iconNames.CALENDAR} size={20} color={styles.placeholder.color} />}
      <Text style={[styles.text, styles.date, textStyles, !date && styles.placeholder]} {...getFullStoryClass()}>
        {text}
      </Text>
    </FieldFrame>
  );
};

/** A field for a date. It opens the device's date picker. */
export const ZTCalendar = memo(Calendar);

const useStyles = createStyles((theme) => ({ ...fieldText(theme), date: { flex: 1, lineHeight: 24 } }));
