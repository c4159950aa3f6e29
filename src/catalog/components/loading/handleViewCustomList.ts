import { postFbEvent } from '@/analytics/destinations/facebook';
import { view_custom_list } from '@/analytics/events/browsing';

interface CustomListView {
  merchantId?: string;
  params?: { customListName?: string; screenName?: string };
}

/** Reports that the owner sees a list. Lists without a name aren't reported. */
export const handleViewCustomList = ({
  merchantId = '',
  params: { customListName = '', screenName = '' } = {},
}: CustomListView) => {
  if (!customListName) return;
  const parameters = {
    merchant_id: merchantId,
    'Name of custom list viewed': customListName,
    current_screen_name: screenName,
  };
  view_custom_list({ parameters });
  postFbEvent('fb_mobile_content_view', parameters);
};
