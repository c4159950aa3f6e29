import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface DateField {
  label?: string;
  value?: string;
  default_value?: string;
  /** Whatever else the form keeps with it. */
  [member: string]: unknown;
}

interface ZTCalendarProps {
  data: DateField;
  /** Of the date that is reported. */
  formatString?: string;
  /** Of the field in its form. */
  position?: number;
  /** Gets the field with its new value; `isAutomatic` tells that no owner has chosen it. */
  onDataEntry: (field: DateField, position?: number, isAutomatic?: boolean) => void;
  leftComponent?: ReactNode;
  isTodayMaxDate?: boolean;
  mode?: 'date' | 'time';
  displayMode?: 'default' | 'spinner';
  ztCalendarID?: string;
  containerStyles?: StyleProp<ViewStyle>;
  contentStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  labelStyles?: StyleProp<TextStyle>;
}

/** A field for a date, which the device’s own picker fills. */
export const ZTCalendar = (_props: ZTCalendarProps) => null;
