import { useWindowDimensions, View } from 'react-native';
import { ZTRectContentLoader } from '@/ui/loaders/ZTRectContentLoader';

const rows = [2, 2, 2, 2, 2, 1];

export const StoreFormatDisplaySkeleton = () => {
  const width = (useWindowDimensions().width - 52) / 2;
  return (
    <View style={{ gap: 12 }}>
      {rows.map((tiles, row) => (
        <ZTRectContentLoader
          key={row}
          direction="row"
          totalItems={tiles}
          itemWidth={width}
          itemHeight={116}
          borderRadius={12}
        />
      ))}
    </View>
  );
};
