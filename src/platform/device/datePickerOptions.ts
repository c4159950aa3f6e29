export interface DatePickerOptions {
  /** The day that is chosen when the picker opens. Default: today. */
  value?: Date;
  earliest?: Date;
  latest?: Date;
  /** For a date many years ago, the wheels of "spinner" are quicker than a calendar. */
  style?: 'calendar' | 'spinner';
  testID?: string;
}
