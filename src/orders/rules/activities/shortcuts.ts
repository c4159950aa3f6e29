import type { ActivityCategoryRecord } from '@/contract/records/activity';
import { appStrings } from '@/core/appStrings';
import { isValidHttpUrl } from '@/core/values/addresses';
import { parseJSONObjectString } from '@/core/values/json';

/** The shortcut to all kinds of activities. */
export const SEE_MORE_ACTIVITIES_CONFIG: ActivityCategoryRecord = {
  label: appStrings.SEE_MORE,
  localFaIcon: 'circle-ellipsis',
};

/** The shortcuts to the first five kinds of activities and to all activities. They fill two rows of three. */
export const slicedShortcutData = (activitiesSubcategories: readonly ActivityCategoryRecord[]) => [
  ...activitiesSubcategories.slice(0, 5),
  SEE_MORE_ACTIVITIES_CONFIG,
];

/** The icon of a shortcut. The service sends the name of an icon, or the URL of a picture. */
export const getActivityShortcutIcon = ({ localFaIcon, icon }: ActivityCategoryRecord) => {
  const { prefix, icon: name } = parseJSONObjectString<{ prefix: string; icon: string }>(icon);
  return {
    faIconData: prefix && name ? ([prefix, name] as const) : null,
    isIconFromLocal: Boolean(localFaIcon),
    pngURL: isValidHttpUrl(icon) ? { uri: icon } : null,
  };
};
