import { useEffect, useState } from 'react';
import { useDraft } from '@/core/drafts';

interface Field {
  /** What is wrong with a text; empty for nothing. */
  check: (text: string) => string;
  focus: () => void;
}

/** What the fields of a form share with it. */
export interface FormControl {
  values: Readonly<Record<string, string>>;
  errors: Readonly<Record<string, string>>;
  /** Puts a text into a field, and checks it. */
  change: (name: string, text: string) => void;
  /** Checks a field that is left. */
  leave: (name: string) => void;
  fields: Map<string, Field>;
}

/**
 * Holds the texts of a form; those that were typed are a draft of the given name. Its fields bring their own rules, and
 * count for as long as they are drawn.
 */
export const useForm = <Values extends object>(draft: string, defaults: Values & Record<keyof Values, string>) => {
  const [start] = useState<Readonly<Record<string, string>>>(defaults);
  const [changed, setChanged, setSaved] = useDraft<typeof start>(draft, {});
  const values = { ...start, ...changed };
  const [errors, setErrors] = useState<Readonly<Record<string, string>>>({});
  const [fields] = useState(() => new Map<string, Field>());

  const setFocus = (name: string) => fields.get(name)?.focus();
  const [refused, setRefused] = useState<{ name: string }>();
  /** Shows what a service says of a field, and leads there once whatever covered the form has gone. */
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
  /** Goes on only with a form in which every field is right; else leads to the first that isn't. */
  const handleSubmit = (onValid: (values: Values) => unknown) => () => {
    const [wrong] = [...fields.keys()].filter((name) => check(name));
    if (wrong === undefined) onValid(values as Values);
    else setFocus(wrong);
  };

  /** What a service has said of a text stays until that changes. */
  const leave = (name: string) => {
    if (!errors[name]) check(name);
  };

  const control: FormControl = { values, errors, change, leave, fields };
  const isChanged = Object.keys(start).some((name) => values[name] !== start[name]);
  return { control, isChanged, setFocus, setError, handleSubmit, setSaved };
};

/** Makes a field known to its form. */
export const useField = ({ fields }: FormControl, name: string, field: Field) => {
  useEffect(() => {
    fields.set(name, field);
  });
  useEffect(() => () => void fields.delete(name), [fields, name]);
};
