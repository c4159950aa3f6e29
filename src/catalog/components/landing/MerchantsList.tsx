import { Text, View } from 'react-native';
import { texts } from '@/catalog/supplierTexts';
import type { MerchantRecord } from '@/contract/records/merchant';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { MerchantCard } from './MerchantCard';

interface MerchantsListProps {
  merchants?: readonly MerchantRecord[];
  selectedMerchantId?: string;
  screenName?: string;
  scrollEnabled?: boolean;
}

const places = ['1', '2', '3', '4'];

/** The row of suppliers from whom the store can order. */
export const MerchantsList = ({
  merchants = [],
  selectedMerchantId,
  screenName,
  scrollEnabled = true,
}: MerchantsListProps) => {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text style={styles.title} accessibilityRole="header">
        {texts.BUY_VUDARUR}
      </Text>
      {merchants.length ? (
        <ZTFlatList
          horizontal
          data={merchants}
          keyExtractor={({ id }, index) => id || String(index)}
          renderItem={({ item }) => (
            <MerchantCard merchant={item} selectedMerchantId={selectedMerchantId} screenName={screenName} />
          )}
          scrollEnabled={scrollEnabled}
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
        />
      ) : (
        <View style={styles.waiting}>
          {places.map((place) => (
            <View key={place} style={styles.place}>
              <SkeletonLoader width={62} customContainerStyles={styles.picture} />
              <SkeletonLoader width={62} customContainerStyles={styles.name} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingTop: 12, backgroundColor: theme.backgroundColor },
  title: { ...Typography.boldText, ...TextSize.lead, marginHorizontal: 14, color: theme.textHigh },
  waiting: { flexDirection: 'row', height: 80 },
  place: { flex: 1, alignItems: 'center', gap: 4, paddingTop: 12 },
  picture: { height: 36, borderRadius: 4 },
  name: { height: 13 },
}));
