import { type DripAnswer, dripQuestionTypes } from '@/contract/records/dripQuestion';
import { type Call, Refusal, type Service, signedInOnly } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { localTime } from '../../world/time';
import { perStore, type World } from '../../world/world';

const schema = `
  enum DripNamespace { STORELINE_APP_DRIP_QUESTIONS }
  type DripOption { image_url: String label: String value: String }
  type DripForm { body: String title: String drip_question_options: [DripOption] field_name: String type: String }
  type DripQuestion {
    id: String slug: String namespace: String form: [DripForm] updated_at: String created_at: String
  }
  type DripQuestions { collection: [DripQuestion] cursor: String }
  input DripAnswerInput { field_name: String! values: [String!]! }
  type DripAnswerValues { field_name: String values: [String] }
  type DripAnswer { id: String form_id: String answers: DripAnswerValues }
  extend type Query { get_drip_questions(namespace: String): DripQuestions }
  extend type Mutation {
    post_drip_answer(form_namespace: DripNamespace!, form_id: String!, answers: DripAnswerInput!): DripAnswer
  }
`;

const namespace = 'storeline-app-drip-questions';

interface Question {
  id: string;
  type: keyof typeof dripQuestionTypes;
  field: string;
  title: Words;
  /** The label and the value of each option. The options of a slider are its settings, such as its minimum. */
  options: readonly (readonly [label: Words | string, value: string, face?: string])[];
}

const questions: readonly Question[] = [
  {
    id: '901',
    type: 'VISUAL_ANALOG',
    field: 'sales_today',
    title: ['Kumusta ang benta mo ngayon?', 'How are your sales today?'],
    options: [
      [['Matumal', 'Slow'], '1', 'sad'],
      [['Sakto lang', 'Fair'], '2', 'calm'],
      [['Malakas', 'Good'], '3', 'glad'],
    ],
  },
  {
    id: '902',
    type: 'MULTI_SELECT',
    field: 'sells_best',
    title: ['Ano ang pinakamabenta sa tindahan mo?', 'What sells best in your store?'],
    options: [
      [['Kape', 'Coffee'], 'coffee'],
      [['De lata', 'Canned goods'], 'cans'],
      [['Meryenda', 'Snacks'], 'snacks'],
      [['Sabon', 'Soap'], 'soap'],
    ],
  },
  {
    id: '903',
    type: 'SLIDER',
    field: 'helpers',
    title: ['Ilan kayong nagbabantay ng tindahan?', 'How many of you look after the store?'],
    options: [
      ['minimum', '1'],
      ['maximum', '5'],
      ['step', '1'],
      ['suffix', 'tao'],
    ],
  },
];

const mouths: Record<string, string> = { sad: 'M12 28q8-8 16 0', calm: 'M12 26h16', glad: 'M12 23q8 9 16 0' };
const face = (mouth: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><circle cx="20" cy="20" r="20" fill="#FFD45E"/>` +
  `<circle cx="14" cy="16" r="2.5"/><circle cx="26" cy="16" r="2.5"/>` +
  `<path d="${mouth}" fill="none" stroke="#000" stroke-width="2.5" stroke-linecap="round"/></svg>`;

const answeredBy = perStore(() => new Set<string>());

const shown = (world: World, { id, type, field, title, options }: Question, origin: string) => {
  const words = (text: Words | string) => (typeof text === 'string' ? text : inLanguage(world, text));
  const made = localTime(world.startedAt);
  return {
    id,
    slug: field,
    namespace,
    created_at: made,
    updated_at: made,
    form: [
      {
        title: words(title),
        body: '',
        type: dripQuestionTypes[type],
        field_name: field,
        drip_question_options: options.map(([label, value, picture]) => ({
          label: words(label),
          value,
          image_url: picture ? `${origin}/pictures/faces/${picture}.svg` : '',
        })),
      },
    ],
  };
};

const isAnswer = ({ type, options }: Question, values: readonly string[]) => {
  if (!values.length) return false;
  if (type !== 'SLIDER') return values.every((value) => options.some((option) => option[1] === value));
  const settings = Object.fromEntries(options);
  const number = Number.parseFloat(values[0]!);
  return values.length === 1 && number >= Number(settings.minimum) && number <= Number(settings.maximum);
};

export default {
  schema,
  graphql: signedInOnly({
    get_drip_questions: (_: object, { world, store, origin }: Call) => ({
      collection: questions
        .filter(({ id }) => !answeredBy(world, store).has(id))
        .map((question) => shown(world, question, origin)),
      cursor: '',
    }),
    post_drip_answer: ({ form_id, answers }: { form_id: string; answers: DripAnswer }, { world, store }: Call) => {
      const question = questions.find(({ id }) => id === form_id);
      if (!question || question.field !== answers.field_name || !isAnswer(question, answers.values)) {
        throw new Refusal(['Hindi ito sagot sa tanong.', 'That doesn’t answer the question.']);
      }
      answeredBy(world, store).add(form_id);
      return { id: world.newId(), form_id, answers };
    },
  }),
  pages: {
    '/pictures/faces/:file': ({ path }) => {
      const mouth = mouths[String(path.file).replace(/\.svg$/, '')];
      return mouth
        ? new Response(face(mouth), { headers: { 'content-type': 'image/svg+xml' } })
        : new Response('', { status: 404 });
    },
  },
} satisfies Service;
