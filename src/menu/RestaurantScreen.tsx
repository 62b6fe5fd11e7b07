import { FlatList, Text } from 'react-native';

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
      <FlatList
        data={Object.values(state.menu?.items ?? {})}
        renderItem={({ item }) => (
          <>
            <Text style={textStyles.label}>{item.name}</Text>
            <AddRemoveItem item={item} />
          </>
        )}
      />
    </Page>
  );
}
