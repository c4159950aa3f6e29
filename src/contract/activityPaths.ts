/** Paths of the service that lists what a store has ordered, paid and received. */
export const ACTIVITIES_PATHS = {
  categories: 'categories',
  activities: 'activities',
  activity: 'activity',
} as const;
