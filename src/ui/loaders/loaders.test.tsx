import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { envConfig } from '@/core/settings/envConfig';
import { BillersCategoriesLoader } from './BillersCategoriesLoader';
import { DisplayMerchantsLoader } from './DisplayMerchantsLoader';
import { ZTContentLoader } from './ZTContentLoader';
import { ZTRect } from './ZTRect';

/** Each row's shapes as [x, y]. */
const rows = (skeleton: ReactElement) =>
  render(skeleton)
    .UNSAFE_getAllByType(ZTContentLoader)
    .map((row) => {
      const shapes = row
        .findAllByType(ZTRect)
        .map(({ props }: { props: { x?: number; y?: number } }) => [props.x ?? 0, props.y ?? 0]);
      return shapes.slice(0, shapes.length / 2); // drawn once for each of its two colours
    });

test('providers of bills have one line, and the first ones of other services have two', () => {
  const ofBills = rows(<DisplayMerchantsLoader eServiceType={envConfig.DB_BILLERS} />);
  const ofLoad = rows(<DisplayMerchantsLoader eServiceType={envConfig.DB_TELCO} />);
  expect(ofBills.map((row) => row.length)).toEqual(Array(12).fill(2));
  expect(ofLoad.map((row) => row.length)).toEqual([3, 3, ...Array(10).fill(2)]);
});

test('an icon is centred above its label', () => {
  expect(rows(<BillersCategoriesLoader totalItems={1} itemWidth={90} />)).toEqual([
    [
      [25, 0],
      [0, 44],
    ],
  ]);
});
