import { useState } from 'react';
import { report_order_issue, view_status_of_order_issue } from '@/analytics/events/orders';
import { restPaths } from '@/contract/paths/restPaths';
import { navigate } from '@/core/navigation';
import { getBearerAccessToken } from '@/core/session/tokens';
import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { operatingSystem } from '@/platform/device/device';
import { requestOnePermission } from '@/services/permissions';
import { Toast } from '@/ui/overlays/Toast';

const { ADD_ISSUE, REPORTED_ISSUES } = restPaths.REPORT_TICKETS_ISSUES;

type Query = Readonly<Record<string, string>>;

const addressOf = (path: string, query: Query = {}) => {
  const pairs = Object.entries(query).map((pair) => pair.map(encodeURIComponent).join('='));
  return envConfig.API_BASE_URL + path + (pairs.length ? `?${pairs.join('&')}` : '');
};

/** On a phone, this asks for the camera, because owners can add photos to their reports. A browser asks by itself. */
const mayUseCamera = async () =>
  !['android', 'ios'].includes(operatingSystem) ||
  (await requestOnePermission({ android: 'CAMERA', ios: 'CAMERA' })) === 'granted';

/** Opens the pages where owners report a problem, and where they see the status of their reports. */
export const useNavigateToReportTicketWebView = () => {
  const [isLoading, setLoading] = useState(false);

  const open = async (path: string, query?: Query) => {
    if (isNuro()) return Toast({ message: envConfig.FEATURE_NOT_AVAILABLE });
    setLoading(true);
    const isAllowed = await mayUseCamera();
    setLoading(false);
    if (!isAllowed) return Toast({ message: envConfig.DEFAULT_PERMISSIONS_MESSAGE });
    navigate('OpenHyperLinkInApp', {
      urlToNavigate: addressOf(path, query),
      showHeader: true,
      httpHeader: { ...envConfig.REPORT_ISSUE_TICKET_HEADER, Authorization: getBearerAccessToken('Bearer ') },
      webViewStyles: {},
      headerText: '',
    });
  };
  return {
    isLoading,
    navigateToAddIssue: async (query?: Query, parameters: object = {}) => {
      report_order_issue({ parameters });
      await open(ADD_ISSUE, query);
    },
    navigateToCheckReportedIssueStatus: async (query?: Query, parameters: object = {}) => {
      view_status_of_order_issue({ parameters });
      await open(REPORTED_ISSUES, query);
    },
  };
};
