import { texts } from '@/catalog/texts';
import { useCountdown } from '@/ui/hooks/useCountdown';

interface CustomItemTimer {
  /** In UTC, as the services send it. */
  endTime?: string;
  showTimer?: boolean;
  timerText?: string;
  timerBGColor?: string;
}

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** The text with the countdown of a list, or an empty text if there is no countdown. */
export const useCustomItemTimer = ({
  endTime = '',
  showTimer = false,
  timerText = '',
  timerBGColor = '',
}: CustomItemTimer) => {
  const isShown = showTimer && endTime && timerText && timerBGColor;
  const seconds = useCountdown(isShown ? endTime : 0);
  if (!isShown || !seconds) return '';
  const time = [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
  return `${timerText} * ${texts.ENDS_IN} ${time}`;
};
