import { pagePaths } from '@/contract/paths/pages';
import { restPaths } from '@/contract/paths/restPaths';
import type { RestCall, Service } from '../service';
import { inLanguage, type Words } from '../settings';
import type { Store } from '../world/store';
import { localTime } from '../world/time';
import { perStore, perWorld, type World } from '../world/world';
import { escaped, page } from './pages';

interface Ticket {
  id: string;
  at: string;
  issue: string;
  details: string;
  /** The id of the order that the owner reports. Empty if the report is about something else. */
  about: string;
}

const ticketsOf = perStore((): Ticket[] => []);

/**
 * The store and the topic of each form that was opened, by the form's id. The form sends only this id back, so it needs
 * no token.
 */
const formsOf = perWorld(() => new Map<string, { store: Store; about: string }>());

const { ADD_ISSUE, REPORTED_ISSUES } = restPaths.REPORT_TICKETS_ISSUES;
const formPath = pagePaths.API_BASE_URL + ADD_ISSUE;

const issues: Words[] = [
  ['May kulang o mali sa natanggap ko', 'Something is missing or wrong'],
  ['May sira ang item', 'An item is damaged'],
  ['May mali sa bayad', 'The payment is wrong'],
  ['Iba pa', 'Something else'],
];

const aboutOf = ({ tracking_id, merchant_order_id, order_id }: Record<string, string>) =>
  tracking_id || merchant_order_id || order_id || '';
const about = (id: string): Words[] => (id ? [[`Tungkol sa ${escaped(id)}`, `About ${escaped(id)}`]] : []);

const signIn = (world: World) =>
  page(world, ['Mag-sign in muna', 'Please sign in'], ['Buksan ito sa app.', 'Open this page in the app.']);

const field =
  'width:100%;box-sizing:border-box;margin:0 0 14px;padding:14px;border:2px solid #cbc5c9;border-radius:16px;font:inherit';

const form = ({ world, visitor, query, origin }: RestCall) => {
  if (!visitor) return signIn(world);
  const id = world.newId('form-');
  const subject = aboutOf(query);
  formsOf(world).set(id, { store: visitor, about: subject });
  const options = issues.map((words) => `<option>${inLanguage(world, words)}</option>`).join('');
  const words = inLanguage(world, ['Ano ang nangyari?', 'What happened?']);
  return page(
    world,
    ['Mag-report ng problema', 'Report an issue'],
    [visitor.name, visitor.name],
    ...about(subject),
    `<form method="post" action="${origin}/world/${world.id}${formPath}">
      <input type="hidden" name="form" value="${id}">
      <select name="issue" aria-label="${words}" style="${field}">${options}</select>
      <textarea name="details" required rows="4" placeholder="${words}" style="${field}"></textarea>
      <button>${inLanguage(world, ['Ipadala', 'Send'])}</button>
    </form>`,
  );
};

const receive = ({ world, body }: RestCall) => {
  const opened = formsOf(world).get(String(body.form));
  if (!opened) return signIn(world);
  const tickets = ticketsOf(world, opened.store);
  // The ticket has the id of the form. So if the same form is sent twice, there is still only one ticket.
  const id = String(body.form).replace('form-', 'T');
  if (!tickets.some((one) => one.id === id)) {
    const { issue, details } = body;
    tickets.unshift({
      id,
      about: opened.about,
      at: localTime(world.now()),
      issue: String(issue ?? ''),
      details: String(details ?? ''),
    });
  }
  return page(
    world,
    ['Natanggap ang report mo', 'We got your report'],
    [`Ang number nito ay ${id}. Tatawagan ka namin.`, `Its number is ${id}. We will call you.`],
  );
};

const list = ({ world, visitor }: RestCall) => {
  if (!visitor) return signIn(world);
  const tickets = ticketsOf(world, visitor);
  const title: Words = ['Mga ni-report mo', 'What you reported'];
  if (!tickets.length) return page(world, title, ['Wala ka pang nire-report.', "You haven't reported anything."]);
  return page(
    world,
    title,
    ...tickets.map(
      ({ id, at, issue, details, about: subject }) =>
        `<p><b>${id}</b> · ${at}<br>${escaped(issue)}${subject && ` · ${escaped(subject)}`}<br>${escaped(details)}</p>`,
    ),
  );
};

/** The pages on which owners report a problem and see their earlier reports. */
export default {
  pages: {
    [formPath]: (call) => (call.body.form ? receive(call) : form(call)),
    [pagePaths.API_BASE_URL + REPORTED_ISSUES]: list,
  },
} satisfies Service;
