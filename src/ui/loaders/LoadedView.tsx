import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { Boundary } from '@/ui/components/Boundary';
import { LoadFailed } from './LoadFailed';
import { RowsLoader } from './RowsLoader';

type Loaded<Data> = ({ status: 'loading' | 'failed'; data?: undefined } | { status: 'loaded'; data: Data }) & {
  reload: () => unknown;
  /** The service's own words, if it has refused the request. */
  refusal?: string;
};

export interface LoadedViewProps<Data> {
  loaded: Loaded<Data>;
  /** The message after a failure. It says what couldn't be loaded. */
  failedText: string;
  skeleton?: ReactNode;
  /** Set this for a small part of a page. */
  isSmall?: boolean;
  /** The style of the skeleton and of the message after a failure. */
  style?: StyleProp<ViewStyle>;
  children: (data: Data) => ReactNode;
}

const Drawn = <Data,>({ draw, data }: { draw: (data: Data) => ReactNode; data: Data }) => draw(data);

/**
 * Shows a skeleton while data loads, and then the data. After a failure, it shows a button to try again. If the data
 * can't be drawn, this also counts as a failure.
 */
export const LoadedView = <Data,>({
  loaded,
  failedText,
  skeleton,
  isSmall,
  style,
  children,
}: LoadedViewProps<Data>) => {
  const failed = () => (
    <View style={style}>
      <LoadFailed text={loaded.refusal ?? failedText} onTryAgain={loaded.reload} isSmall={isSmall} />
    </View>
  );
  if (loaded.status === 'failed') return failed();
  if (loaded.status === 'loaded') {
    return (
      <Boundary subject={loaded.data} instead={failed}>
        <Drawn draw={children} data={loaded.data} />
      </Boundary>
    );
  }
  return (
    <View style={style} accessible accessibilityRole="progressbar" accessibilityLabel={appStrings.LOADING_MESSAGE}>
      {skeleton ?? <RowsLoader />}
    </View>
  );
};
