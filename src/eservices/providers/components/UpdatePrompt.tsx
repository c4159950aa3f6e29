import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { click_button, view_popup } from '@/analytics/events/popups';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { popUpNames } from '@/contract/names/analyticsNames';
import type { LoadPrompt } from '@/eservices/rules/loadPrompt';
import { navigateToCategorizedActivityList } from '@/orders/components/navigateToCategorizedActivityList';
import { noteResult, resultRead } from '@/services/payments/unreadResults';
import { useReading } from '@/services/payments/useResultInFront';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';

interface UpdatePromptProps {
  data: LoadPrompt;
  screenName?: string;
  useCase?: string;
}

/** Shows the status of recent loads. A press opens their history. */
export const UpdatePrompt = ({ data, screenName: current_screen_name = '', useCase: use_case }: UpdatePromptProps) => {
  const { title, description, prefixIcon, suffixIcon, textColor, backgroundColor, screenCategory } = data;
  const { order_id, standing } = data;
  // The owner reads the result here. Otherwise the app would show it again.
  useReading({
    onRead: () => {
      if (!order_id || !standing) return;
      noteResult(order_id, standing);
      resultRead(order_id);
    },
  });
  useEffect(() => {
    const about = { use_case, current_screen_category: screenCategory, current_screen_name };
    view_popup({ parameters: { popup_name: popUpNames.TelcoProcessingSnackBar, ...about } });
  }, []);
  const press = () => {
    click_button({ parameters: { button_name: screenCategory, use_case, current_screen_name } });
    navigateToCategorizedActivityList({
      activityCategoryName: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myDUridu,
      isGoBack: true,
    });
  };
  const words = { color: textColor };
  return (
    <TouchableOpacity
      style={[styles.band, { backgroundColor }]}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={press}
      testID="load-update-prompt"
    >
      <FAIcon icon={prefixIcon} size={24} color={textColor} />
      <View style={styles.words}>
        <Text style={[styles.title, words]}>{title}</Text>
        <Text style={[styles.description, words]} numberOfLines={2}>
          {description}
        </Text>
      </View>
      <FAIcon icon={suffixIcon} size={16} color={textColor} />
    </TouchableOpacity>
  );
};

const styles = {
  band: {
    ...Containers.rowStartCenter,
    gap: 12,
    marginHorizontal: 14,
    marginBottom: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  words: { flex: 1 },
  title: { ...Typography.boldText, fontSize: 13, lineHeight: 20 },
  description: { ...Typography.regularText, ...TextSize.row },
} as const;
