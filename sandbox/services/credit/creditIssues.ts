import { issueTypes } from '@/contract/credit';
import { restPaths } from '@/contract/paths/restPaths';
import type { IssueReport, IssueTypeRecord } from '@/contract/records/credit';
import { Refusal, type Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { allBillsOf } from '../../world/credit/credit';
import { localTime } from '../../world/time';
import { perStore } from '../../world/world';

const { GET_REPORT_ISSUES, REPORT_ISSUE } = restPaths.MY_LEDRA;

const issues: readonly { id: number; type: Words; app_screentype: string }[] = [
  { id: 2, type: ['Nagbayad na ako sa rider', 'I have paid the rider'], app_screentype: issueTypes.DETAILS },
  {
    id: 3,
    type: ['May binili na hindi sa akin', "I didn't buy some of this"],
    app_screentype: issueTypes.TRANSACTIONS,
  },
  { id: 4, type: ['Tawagan ninyo ako', 'Please call me'], app_screentype: 'call' },
  { id: 1, type: ['Iba pa', 'Something else'], app_screentype: issueTypes.GENERIC },
];

const reportsOf = perStore((): (IssueReport & { id: number })[] => []);

/** The ids of the purchases that a report is about. Empty if the owner has chosen no purchase. */
const namedIn = (details: IssueReport['details']) => {
  const entries: { key: string; value: string }[] = typeof details === 'string' ? JSON.parse(details) : [];
  const ids = entries.find(({ key }) => key === 'transaction_ids')?.value;
  return ids ? ids.split(',') : [];
};

export default {
  rest: {
    VELORA_API_BASE_URL: {
      [`GET ${GET_REPORT_ISSUES}`]: ({ world }): IssueTypeRecord[] => {
        const at = localTime(world.startedAt);
        return issues.map((issue) => ({
          ...issue,
          type: inLanguage(world, issue.type),
          created_at: at,
          updated_at: at,
        }));
      },
      [`POST ${REPORT_ISSUE}`]: ({ world, store, body }) => {
        const report = body as unknown as IssueReport;
        const reports = reportsOf(world, store);
        const known = reports.find((one) => one.client_reference_id === report.client_reference_id);
        if (known) return { id: known.id };
        const ofBill = allBillsOf(world, store)
          .filter(({ id }) => id === Number(report.credit_info_id))
          .flatMap(({ parts }) => parts);
        const areOfBill = namedIn(report.details).every((id) => ofBill.some((part) => part.id === id));
        if (!issues.some(({ id }) => id === Number(report.issue_type_id)) || !areOfBill) {
          throw new Refusal(['Hindi namin makita ang nire-report mo.', "We can't find what you are reporting."]);
        }
        const id = Number(world.newId());
        reports.push({ ...report, id });
        return { id };
      },
    },
  },
} satisfies Service;
