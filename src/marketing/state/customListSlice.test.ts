import { changeCustomList, customListSlice } from './customListSlice';

test('a list that arrives again replaces the stored one and moves to the front', () => {
  const stored = { ...customListSlice.initialState, customList: [{ id: 'a' }, { id: 'b', title: 'old' }] };
  const { customList } = customListSlice.reducer(
    stored,
    changeCustomList({ customList: [{ id: 'b', title: 'new' }, { id: 'c' }] }),
  );
  expect(customList).toEqual([{ id: 'b', title: 'new' }, { id: 'c' }, { id: 'a' }]);
});
