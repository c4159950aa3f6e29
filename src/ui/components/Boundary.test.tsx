import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { takeHandedOver } from '@/platform/vendors/analyticsServices';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { Boundary } from './Boundary';

type Names = readonly { name?: string }[];

const Initial = ({ name }: { name?: string }) => <Text>{name!.slice(0, 1)}</Text>;
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const reports = () =>
  takeHandedOver().flatMap(({ operation, values }) => (operation === 'crashes.recordError' ? values : []));

beforeEach(() => {
  // Hide React's messages in the console, because these tests cause faults on purpose.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  takeHandedOver();
});

test('a fault leaves the rest of the page, is reported, and is tried again on a press or with a new subject', () => {
  const person: { name?: string } = {};
  const page = (subject: number) => (
    <>
      <Text>rest</Text>
      <Boundary subject={subject} instead={(tryAgain) => <Text onPress={tryAgain}>again</Text>}>
        <Initial {...person} />
      </Boundary>
    </>
  );
  render(page(1));
  expect(shown()).toEqual(['rest', 'again']);
  expect(reports()).toMatchObject([{ name: 'TypeError' }]);
  fireEvent.press(screen.getByText('again'));
  expect(shown()).toEqual(['rest', 'again']);
  person.name = 'Nena';
  screen.rerender(page(1));
  expect(shown()).toEqual(['rest', 'again']);
  screen.rerender(page(2));
  expect(shown()).toEqual(['rest', 'N']);
});

test('a list leaves out the one row that cannot be drawn', () => {
  const names: Names = [{ name: 'Nena' }, {}, { name: 'Puring' }];
  render(
    <ZTFlatList data={names} renderItem={({ item }) => <Initial {...item} />} keyExtractor={(_, row) => `${row}`} />,
  );
  expect(shown()).toEqual(['N', 'P']);
  expect(reports()).toHaveLength(1);
});

test('an answer that cannot be drawn counts as failed until the next answer', () => {
  const view = (data: Names) => (
    <LoadedView loaded={{ status: 'loaded', data, reload: () => {} }} failedText="failed">
      {(people) => people.map((person) => <Initial key={person.name} {...person} />)}
    </LoadedView>
  );
  render(view({ notAList: true } as unknown as Names));
  expect(shown()).toContain('failed');
  screen.rerender(view([{ name: 'Nena' }]));
  expect(shown()).toEqual(['N']);
});
