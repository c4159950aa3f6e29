import type { DatePickerOptions } from './datePickerOptions';

const pad = (value: number, length = 2) => String(value).padStart(length, '0');
/** The date in the form that a date field needs, in the browser's time zone. */
const toText = (date: Date) => `${pad(date.getFullYear(), 4)}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
const toDate = (text: string) => {
  const [year = 0, month = 1, day = 1] = text.split('-').map(Number);
  return new Date(year, month - 1, day);
};

/**
 * An iPhone reports each day that the picker's wheel passes, and doesn't report a press on "Done". So there, the day
 * counts once the picker has closed.
 */
const countsWhenClosed = navigator.vendor.startsWith('Apple') && navigator.maxTouchPoints > 0;

/** The nearest allowed day, because the picker of an iPhone also offers days outside the limits. */
const allowedDay = ({ value, min, max, validity }: HTMLInputElement) => {
  if (validity.rangeUnderflow) return min;
  return validity.rangeOverflow ? max : value;
};

let close = () => {};

/** A browser opens its date picker only at a date field. So this adds an invisible field below the pressed element. */
export const pickDate = ({ value, earliest, latest, testID }: DatePickerOptions = {}) =>
  new Promise<Date | undefined>((resolve) => {
    close();
    const field = document.createElement('input');
    const pressed = document.activeElement ?? document.body;
    const { left: fromWindow, bottom } = pressed.getBoundingClientRect();
    // In a wide window, the field's place counts from the left edge of the app's column.
    const left = fromWindow - document.documentElement.getBoundingClientRect().left;
    const top = Math.min(bottom, window.innerHeight - 1);
    field.type = 'date';
    // Other browsers report no change if the owner chooses the day that the field already has.
    if (value || countsWhenClosed) field.value = toText(value ?? new Date());
    if (earliest) field.min = toText(earliest);
    if (latest) field.max = toText(latest);
    if (testID) field.dataset.testid = testID;
    field.style.cssText = `position:fixed;left:${left}px;top:${top}px;width:1px;height:1px;opacity:0;border:0;padding:0`;
    const end = (date?: Date) => {
      close = () => {};
      // Call `resolve` first. Removing the field takes away its focus, and that would end the picker without a date.
      resolve(date);
      field.remove();
    };
    close = () => end();
    field.addEventListener('change', () => {
      if (countsWhenClosed) return;
      // If the owner types a day outside the limits, the browser shows the limits.
      if (field.reportValidity()) end(field.value ? toDate(field.value) : undefined);
    });
    // Browsers don't report that their picker was closed. So a press elsewhere and the Escape key count as closing it.
    field.addEventListener('blur', () => {
      if (countsWhenClosed && field.value) end(toDate(allowedDay(field)));
      else close();
    });
    field.addEventListener('keydown', ({ key }) => key === 'Escape' && close());
    document.body.append(field);
    field.focus({ preventScroll: true });
    try {
      field.showPicker?.();
    } catch {
      close();
    }
  });
