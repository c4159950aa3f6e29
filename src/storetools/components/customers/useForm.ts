import { useEffect, useState } from 'react';
import { useDraft } from '@/core/drafts';

interface Field {
  /** Returns the error message for a text. The message is empty if the text is right. */
  check: (text: string) => string;
  focus: () => void;
}

/** The data that a form shares with its fields. */
export interface FormControl {
  values: Readonly<Record<string, string>>;
  errors: Readonly<Record<string, string>>;
  /** Changes the text of a field, and checks it. */
  change: (name: string, text: string) => void;
  /** Checks a field when the owner leaves it. */
  leave: (name: string) => void;
  fields: Map<string, Field>;
}

/**
 * Holds the texts of a form, and keeps them as a draft with the name `draft`. Only fields that are on the screen are
 * checked.
 */
export const useForm = <Values extends object>(draft: string, defaults: Values & Record<keyof Values, string>) => {
  const [start] = useState<Readonly<Record<string, string>>>(defaults);
  const [changed, setChanged, setSaved] = useDraft<typeof start>(draft, {});
  const values = { ...start, ...changed };
  const [errors, setErrors] = useState<Readonly<Record<string, string>>>({});
  const [fields] = useState(() => new Map<string, Field>());

  const setFocus = (name: string) => fields.get(name)?.focus();
  const [refused, setRefused] = useState<{ name: string }>();
  /** Shows the service's error at a field, and moves the focus to that field. */
  const setError = (name: string, message: string) => {
    setErrors((before) => ({ ...before, [name]: message }));
    setRefused({ name });
  };
  useEffect(() => {
    if (refused) fields.get(refused.name)?.focus();
  }, [refused, fields]);
  const check = (name: string, text = values[name] ?? '') => {
    const error = fields.get(name)?.check(text) ?? '';
    setErrors((before) => (before[name] === error ? before : { ...before, [name]: error }));
    return error;
  };
  const change = (name: string, text: string) => {
    setChanged((before) => ({ ...before, [name]: text }));
    check(name, text);
  };
  /** Runs `onValid` if all fields are right. Otherwise, the first wrong field gets the focus. */
  const handleSubmit = (onValid: (values: Values) => unknown) => () => {
    const [wrong] = [...fields.keys()].filter((name) => check(name));
    if (wrong === undefined) onValid(values as Values);
    else setFocus(wrong);
  };

  /** Checks a field when the owner leaves it. An error that is already shown stays until the text changes. */
  const leave = (name: string) => {
    if (!errors[name]) check(name);
  };

  const control: FormControl = { values, errors, change, leave, fields };
  const isChanged = Object.keys(start).some((name) => values[name] !== start[name]);
  return { control, isChanged, setFocus, setError, handleSubmit, setSaved };
};

/** Adds a field to its form. */
export const useField = ({ fields }: FormControl, name: string, field: Field) => {
  useEffect(() => {
    fields.set(name, field);
  });
  useEffect(() => () => void fields.delete(name), [fields, name]);
};
