import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { Boundary } from '@/ui/components/Boundary';
import { LoadFailed } from './LoadFailed';
import { RowsLoader } from './RowsLoader';

type Loaded<Data> = ({ status: 'loading' | 'failed'; data?: undefined } | { status: 'loaded'; data: Data }) & {
  reload: () => unknown;
  /** What the service says of it, where it has refused. */
  refusal?: string;
};

export interface LoadedViewProps<Data> {
  loaded: Loaded<Data>;
  /** What is missing after a failure. */
  failedText: string;
  /** The shape of what is to come. */
  skeleton?: ReactNode;
  /** It is a part of a page that has a picture and a button of its own. */
  isSmall?: boolean;
  /** Of what stands there until the data comes. */
  style?: StyleProp<ViewStyle>;
  children: (data: Data) => ReactNode;
}

const Drawn = <Data,>({ draw, data }: { draw: (data: Data) => ReactNode; data: Data }) => draw(data);

/**
 * Shows what has been loaded; before that a skeleton, and after a failure the way to try again. An answer that can't be
 * drawn, with a record in the place of a list, say, has failed, too.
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
