import { changeCustomList, customListSlice } from './customListSlice';

test('a list that arrives again replaces the stored one and moves to the front, and one that has ended goes', () => {
  const ended = { id: 'over', end_time: '2020-01-01 00:00:00' };
  const stored = { ...customListSlice.initialState, customList: [{ id: 'a' }, { id: 'b', title: 'old' }, ended] };
  const { customList } = customListSlice.reducer(
    stored,
    changeCustomList({ customList: [{ id: 'b', title: 'new' }, { id: 'c' }] }),
  );
  expect(customList).toEqual([{ id: 'b', title: 'new' }, { id: 'c' }, { id: 'a' }]);
});
