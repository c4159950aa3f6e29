import type { ProfileRecord } from '@/contract/records/profile';
import { envConfig } from '@/core/settings/envConfig';
import { parseJSONObjectString } from '@/core/values/json';
import { describeProfile } from '@/core/values/profile';
import type { Row } from '@/platform/storage/database';
import type { Run } from './createDatabase';
import { dbConfig, oldDbConfig } from './databases';
import { failure, success } from './sqlResultHelpers';

const readRow = async (run: Run): Promise<Row | undefined> => {
  const { rows } = await run('SELECT * FROM profile WHERE id = ?;', [envConfig.PROFILE_DETAILS]);
  return rows[0];
};

/** The profile as JSON text; empty when there is none. */
export const sqlSelectProfile = () =>
  dbConfig.transaction(readRow).then(
    (row) => success(row?.value === undefined && row ? '{}' : String(row?.value ?? '')),
    (error) => failure(error, ''),
  );

const describeRow = ({ value, access_token }: Row) => {
  const text = String(value ?? '{}');
  const profile = describeProfile(parseJSONObjectString<ProfileRecord>(text));
  return { ...profile, value: text, access_token: String(access_token ?? '') };
};

type OldProfile = Partial<ReturnType<typeof describeRow>>;

/** The profile that the first versions stored, with its token. The record is empty if there is none. */
export const ztStorelineSelectProfile = () =>
  oldDbConfig.transaction(readRow).then(
    (row) => success<OldProfile>(row ? describeRow(row) : {}),
    (error) => failure<OldProfile>(error, {}),
  );
