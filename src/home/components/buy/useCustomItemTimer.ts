import { texts } from '@/catalog/texts';
import { useCountdown } from '@/ui/hooks/useCountdown';

interface CustomItemTimer {
  /** Universal time, as the services send it. */
  endTime?: string;
  showTimer?: boolean;
  timerText?: string;
  timerBGColor?: string;
}

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** What a tile says of its list's end; empty when there is nothing to say. */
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
