import { StyleSheet, View } from 'react-native';

import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useFlag } from '@/core/analytics/useFlag';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { HomeScreenCategory } from '@/ui/skeletons/HomeScreenCategory';

import { CategoryRow } from './CategoryRow';

const useStoredCategories = () => useAppSelector(({ homeReducer }) => homeReducer.arrCategory);

/** The categories one below the other, unless they stand between the restaurants. */
export function HomeAllCategories({ orderType }: { orderType: OrderingType }) {
  const categories = useStoredCategories();
  const standElsewhere = useFlag(FEATURE_FLAG_KEY.dynamic_category);
  if (standElsewhere) return null;
  if (!categories) {
    return (
      <View style={styles.skeleton}>
        <HomeScreenCategory />
        <HomeScreenCategory />
      </View>
    );
  }
  return categories.map(
    (category, index) =>
      category.merchants.length > 0 && (
        <CategoryRow key={category.id} category={category} index={index} orderType={orderType} />
      ),
  );
}

interface Props {
  index: number;
  orderType: OrderingType;
  bgColor: string;
}

/** One of them between the restaurants. */
export function PlacedCategory({ index, ...props }: Props) {
  const category = useStoredCategories()?.[index];
  if (!category) return null;
  // A reused row begins with its first restaurants, however far the one before it was scrolled.
  return <CategoryRow key={category.id} {...props} category={category} index={index} />;
}

const styles = StyleSheet.create({
  skeleton: { gap: fontRatio(16), paddingLeft: percentOfWidth(5), paddingVertical: fontRatio(16) },
});
