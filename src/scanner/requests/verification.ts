import { restPaths } from '@/contract/paths/restPaths';
import { envConfig } from '@/core/settings/envConfig';
import { runOperation } from '@/services/requests/runOperation';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';

/** An agent who visits the store, with lists of what the agent may and may not do. */
export interface VerifiedAgentRecord {
  displayName?: string;
  /** The agent's role. */
  channel?: string;
  channelPhoto?: string;
  headerIcon1?: string;
  headerTitle1?: string;
  /** A text with one detail on each line. */
  details1?: string;
  headerIcon2?: string;
  headerTitle2?: string;
  details2?: string;
}

export const GET_VERIFIED_AGENT = `
  query getVerifiedAgent($username: String!, $code: String!) {
    getVerifiedAgent: get_verified_agent(username: $username, code: $code) {
      displayName: display_name
      channel
      channelPhoto: channel_photo
      headerIcon1: header_icon_1
      headerTitle1: header_title_1
      details1: details_1
      headerIcon2: header_icon_2
      headerTitle2: header_title_2
      details2: details_2
    }
  }
`;

/** Returns nothing if the agent can't be verified. Throws if the service refuses or doesn't answer. */
export const verifyAgent = async (variables: { username: string; code: string }) => {
  const { getVerifiedAgent } = await runOperation<{ getVerifiedAgent?: VerifiedAgentRecord | null }>({
    query: GET_VERIFIED_AGENT,
    variables,
    location: 'VERIFY_AGENT',
  });
  return getVerifiedAgent ?? undefined;
};

/** A genuine bill for store credit, as the service returns it. */
interface GenuineBill {
  collector_name?: string;
  bill_number?: string;
  amount?: number;
  due_date?: string;
}

/** Returns nothing if the bill isn't genuine. */
export const verifyLedraCollector = async (token = '') => {
  const { data: body } = await sendWithRawAnswer<GenuineBill | null>({
    requestType: 'POST',
    baseURL: envConfig.LEDRA_QR_API_BASE_URL,
    path: restPaths.SCAN_QR.VALIDATE_LEDRA_COLLECTOR,
    params: { token },
  });
  return (body.success !== false && body.data) || undefined;
};
