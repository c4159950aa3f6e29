interface ReportDetailsFormProps {
  /** By the names of the fields. */
  formValues?: Readonly<Record<string, string>>;
  onChangeText?: (value: string, name: string) => void;
  testID?: string;
}

export const ReportDetailsForm = (_props: ReportDetailsFormProps) => null;
