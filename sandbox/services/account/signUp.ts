import { localities } from '@/contract/localities';
import { readRecordText } from '../../jsonText';
import { type Call, Refusal, type Service } from '../../service';
import { wasVerified } from '../../world/account/codes';
import { addressAt, clusterAt, pointOf } from '../../world/account/places';
import { storeFormats } from '../../world/account/storeFormats';
import { issueTokens } from '../../world/account/tokens';
import { newStore } from '../../world/stores';
import { utcTime } from '../../world/time';
import { localNumber, perWorld } from '../../world/world';

const schema = `
  type Survey {
    id: String created_by: String assigned_to: String mobile: String longitude: Float latitude: Float
    complete_address: String
    "JSON text" form_data: String
    filepath: String source: String referrer_code: String
  }
  type StoreExists { is_exists: Boolean }
  type Enrolment {
    id: String name: String access_token: String id_token: String vantiro_partner: String vantiro_config: String
    refresh_token: String fmcg_account_id: String state: String message: String
  }
  type StoreFormat {
    id: String name: String type: String flow: String retailer_type: String fmcg_store_category: String
    questions: [FormatQuestion]
  }
  type FormatQuestion { id: String question: String description: String input_type: String options: [FormatOption] }
  type FormatOption { label: String value: String }
  type Localities { "JSON text" data: String }
  type Cluster { cluster_id: String }
  extend type Query {
    get_survey_by_mobile(mobile: String!): Survey
    is_store_exists(mobile: String!): Boolean
    is_store_exists_v2(mobile: String!): StoreExists
    get_store_formats_v2: [StoreFormat]
    list_lcp_by_region: Localities
    get_cluster_by_point(point_x: String!, point_y: String!): Cluster
  }
  extend type Mutation {
    insert_survey(form_data: String!, system_latitude: Float, system_longitude: Float, referrer_code: String): Survey
    update_survey_by_mobile(
      mobile: String!, form_data: String!, system_latitude: Float, system_longitude: Float,
      is_waitlisted: Boolean, suppliers: [String], referrer_code: String
    ): Survey
    enroll_store(form_data: String!, survey_id: String, referrer_code: String, device_intelligence: JSON): Enrolment
  }
`;

interface SurveyArguments {
  mobile?: string;
  form_data: string;
  survey_id?: string;
  system_latitude?: number;
  system_longitude?: number;
  is_waitlisted?: boolean;
  referrer_code?: string;
}

const surveysOf = perWorld(() => new Map<string, Record<string, unknown>>());

const readForm = (text: string) => readRecordText(text) as Record<string, string>;

const findSurvey = ({ world }: Call, mobile: unknown) => {
  const survey = surveysOf(world).get(localNumber(mobile));
  if (!survey) throw new Refusal("Record not found for 'Survey' model", { code: 'NOT_FOUND' });
  return survey;
};

const fieldsOf = ({ form_data, system_latitude, system_longitude, is_waitlisted, referrer_code }: SurveyArguments) => {
  const { address = '' } = readForm(form_data);
  return {
    form_data,
    complete_address: address,
    latitude: system_latitude,
    longitude: system_longitude,
    is_waitlisted,
    referrer_code,
  };
};

const insertSurvey = (args: SurveyArguments, { world }: Call) => {
  const mobile = localNumber(readForm(args.form_data).contact_no);
  if (world.storeByMobile(mobile)) throw new Refusal('Store is an existing store');
  const survey = { id: world.newId('survey-'), mobile, source: 'APP', filepath: '', ...fieldsOf(args) };
  surveysOf(world).set(mobile, survey);
  return survey;
};

const enrol = ({ form_data, survey_id }: SurveyArguments, { world }: Call) => {
  const form = readForm(form_data);
  const mobile = localNumber(form.contact_no);
  const survey = surveysOf(world).get(mobile);
  if (!survey || (survey_id && survey.id !== survey_id))
    throw new Refusal(['Walang sign-up sa number na ito.', 'There is no sign-up for this number.']);
  if (!wasVerified(world, mobile, 'signup'))
    throw new Refusal([
      'Ilagay muna ang OTP na ipinadala sa number na ito.',
      'Please enter the code that was sent to this number.',
    ]);
  if (world.storeByMobile(mobile)) throw new Refusal('Store is an existing store');
  const { home_details = '', street = '', subdivision = '', landmark = '', locality = '' } = form;
  const { address = '', barangay = '', city = '', province = '' } = form;
  const [longitude, latitude] = [Number(form.point_x ?? 0), Number(form.point_y ?? 0)];
  const store = newStore({
    username: `store.${mobile.slice(-7)}`,
    accountId: world.newId(),
    storeId: world.newId(),
    name: form.store_name || 'Bagong Tindahan',
    ownerName: form.customer_name || '',
    mobile,
    storeFormat: form.store_format || '',
    additionalInfo: form.additional_information || '',
    requirements: { kyc: 'NOT STARTED', gps: longitude ? 'COMPLETED' : 'NOT STARTED', photo: 'NOT STARTED' },
    address: {
      address,
      home_details,
      street,
      subdivision,
      landmark,
      city,
      province,
      locality: locality || barangay,
      point_x: longitude,
      point_y: latitude,
      cluster_id: clusterAt(latitude, longitude) ?? '',
    },
  });
  world.stores.push(store);
  return {
    id: store.storeId,
    name: store.name,
    id_token: '',
    fmcg_account_id: store.accountId,
    state: 'ENROLLED',
    message: 'Welcome!',
    ...issueTokens(world, store),
  };
};

export default {
  schema,
  graphql: {
    get_survey_by_mobile: ({ mobile }: SurveyArguments, call: Call) => findSurvey(call, mobile),
    insert_survey: insertSurvey,
    update_survey_by_mobile: (args: SurveyArguments, call: Call) =>
      Object.assign(findSurvey(call, args.mobile), fieldsOf(args)),
    enroll_store: enrol,
    is_store_exists: ({ mobile }: SurveyArguments, { world }: Call) => Boolean(world.storeByMobile(mobile)),
    is_store_exists_v2: ({ mobile }: SurveyArguments, { world }: Call) => ({
      is_exists: Boolean(world.storeByMobile(mobile)),
    }),
    get_store_formats_v2: (_: object, { world }: Call) => storeFormats(world),
    list_lcp_by_region: () => ({ data: JSON.stringify(localities) }),
    get_cluster_by_point: ({ point_x, point_y }: { point_x: string; point_y: string }) => ({
      cluster_id: clusterAt(Number(point_y), Number(point_x)) ?? '',
    }),
  },
  rest: {
    SIGNUP_TESTING_ZT: {
      'GET locality/get-gcu-details': ({ query }) => ({
        cluster_id: clusterAt(Number(query.point_y), Number(query.point_x)) ?? '',
      }),
      'GET locality': ({ world }) => ({ locality: { list: localities }, last_updated_at: utcTime(world.now()) }),
    },
    GEOCODING_BASE_URL: {
      'GET geocode/json': ({ query }) => {
        const [latitude, longitude] = String(query.latlng).split(',').map(Number);
        const { barangay, city, province } = addressAt(latitude ?? 0, longitude ?? 0);
        const names = [barangay, city, province].map((name) => ({ long_name: name, short_name: name }));
        return Response.json({ status: 'OK', results: [{ address_components: names }] });
      },
      'POST geocode/json': ({ body, query }) => {
        const location = pointOf(String(body.address ?? query.address));
        return Response.json({ status: 'OK', results: location ? [{ geometry: { location } }] : [] });
      },
    },
  },
} satisfies Service;
