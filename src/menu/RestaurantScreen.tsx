import { FlatList, Text } from 'react-native';

import type { MenuItem } from '@/cart/itemTypes';
import { DishSheets } from '@/cart/options/DishSheetProvider';
import { useDishSheets } from '@/cart/options/dishSheets';
import { AddRemoveItem } from '@/cart/steppers/AddRemoveItem';
import type { ScreenProps } from '@/core/navigation/screens';
import { textStyles } from '@/core/tables/textStyles';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';

import { useMenuVisit } from './useMenuVisit';

/** The menu of an outlet. */
export default function RestaurantScreen(props: ScreenProps<'RestaurantsDetails'>) {
  const { state } = useMenuVisit(props);
  return (
    <Page>
      <NewCommonHeader title={state.restaurant?.name ?? ''} backButton={props.navigation.goBack} />
      <DishSheets>
        <FlatList
          data={Object.values(state.menu?.items ?? {})}
          renderItem={({ item }) => <DishRow item={item} />}
        />
      </DishSheets>
    </Page>
  );
}

function DishRow({ item }: { item: MenuItem }) {
  const { choose } = useDishSheets();
  return (
    <>
      <Text
        accessibilityRole="button"
        style={textStyles.label}
        onPress={() => choose({ item, place: 'menu' })}
      >
        {item.name}
      </Text>
      <AddRemoveItem item={item} />
    </>
  );
}
