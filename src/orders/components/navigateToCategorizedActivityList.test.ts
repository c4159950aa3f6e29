import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { navigateToCategorizedActivityList } from './navigateToCategorizedActivityList';

jest.mock('@/core/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/core/state/store', () => ({ ...jest.requireActual('@/core/state/store'), dispatch: jest.fn() }));

const filters = [{ label: 'All' }, { label: 'Placed', search_str: 'placed', filter_type: 'stage' }];
const categories = {
  activitiesCategories: [{ category: 'myOrders', label: 'My orders', filters }, { category: 'myTokara' }],
  activitiesSubCategories: [{ category: 'myDUridu', subcategory: 'E LOAD', filter_default_text: 'load' }],
};

const openedList = (list: Parameters<typeof navigateToCategorizedActivityList>[0], isKnown = true) => {
  jest.clearAllMocks();
  keyValueStore.set(storageKeys.ACTIVITIES_CATEGORY_SUBCATEGORY_DATA, isKnown ? JSON.stringify(categories) : '');
  navigateToCategorizedActivityList(list);
  const [action] = jest.mocked(dispatch).mock.calls[0] ?? [];
  const { activityListCategory, activityListFilter } =
    (action as { payload?: Record<string, unknown> } | undefined)?.payload ?? {};
  return [jest.mocked(navigate).mock.calls[0]?.[0], activityListCategory, activityListFilter];
};

test.each([
  ['a category', { activityCategoryName: 'myOrders', filterIndex: 0 }, ['ActivitiesList', 'myOrders', null]],
  ['its second filter', { activityCategoryName: 'myOrders', filterIndex: 1 }, ['ActivitiesList', 'myOrders', 'placed']],
  [
    'a kind whose name has blanks',
    { activityCategoryName: 'myDUridu', activitySubcategoryName: 'ELOAD' },
    ['ActivitiesList', 'myDUridu', 'load'],
  ],
  ['a category that the service leaves out', { activityCategoryName: 'myLedra' }, ['ActivitiesList', 'myLedra', null]],
  ['an unknown kind', { activityCategoryName: 'myDUridu', activitySubcategoryName: 'GAMES' }, []],
])('opens the right list for %s', (_, list, opened) => {
  expect(openedList(list).filter((value) => value !== undefined)).toEqual(opened);
});

test('even before the phone knows the kinds of activities, each list can be opened', () => {
  expect(openedList({ activityCategoryName: 'myOrders' }, false)[0]).toBe('Orders');
  expect(openedList({ activityCategoryName: 'myTokara' }, false)).toEqual(['ActivitiesList', 'myTokara', null]);
});
