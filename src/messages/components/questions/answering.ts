import { click_button } from '@/analytics/events/popups';
import { useCases } from '@/contract/names/analyticsNames';
import type { DripQuestionOption } from '@/contract/records/dripQuestion';

export interface OptionsProps {
  options?: readonly DripQuestionOption[];
  onSubmit: (values: readonly (string | number)[]) => void;
  screenName?: string;
}

export const reportOptionTap = (button: string, screenName = '') =>
  click_button({
    parameters: {
      'Button Name': button,
      'Survey Name': useCases.DripQuestionsSurvey,
      current_screen_name: screenName,
    },
  });
