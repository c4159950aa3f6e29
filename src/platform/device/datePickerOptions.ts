export interface DatePickerOptions {
  /** The day at which it opens; today without one. */
  value?: Date;
  earliest?: Date;
  latest?: Date;
  /** Wheels reach a year long past more quickly than a calendar does. */
  style?: 'calendar' | 'spinner';
  testID?: string;
}
