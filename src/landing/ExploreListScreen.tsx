/*
 * Shows one of two ready-made lists of restaurants, chosen by the route's `listType`. The choice
 * settles the endpoint, the title and the icon together, and the way of ordering goes both into
 * the request and to the list that draws the answer.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { explorePerformanceEvents } from '@/core/analytics/restaurantEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { apiEndpoints } from '@/core/net/endpoints';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { openMenu } from '@/listings/openMenu';
import { orderingTypeOf } from '@/listings/orderMode';
import { MerchantList } from '@/listings/pages/MerchantList';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';

import { nothingHere } from './nothingHere';
import { usePickedList } from './usePickedList';

/**
 * The title is more than a heading: it is also the `source` of the list and the name in its
 * analytics events.
 */
const NEW = {
  path: apiEndpoints.NEW_ON_MORSLE,
  title: strings.NEW_ON_MORSLE,
  icon: imageRegistry.exploreNewIcon,
};
const GOURMET = {
  path: apiEndpoints.EXPLORE_GOURMET,
  title: strings.GOURMET,
  icon: imageRegistry.exploreGourmetIcon,
};

/** The newest restaurants, or the gourmet ones. */
export default function ExploreListScreen({ navigation, route }: ScreenProps<'ExploreListScreen'>) {
  // The screen can be opened without params; both values are then undefined.
  const { deliveryMethod, listType } = route.params ?? {};
  const orderType = orderingTypeOf(deliveryMethod);
  // Anything but exactly 'New' leads to the gourmet list, a missing type included.
  const { path, title, icon } = listType === 'New' ? NEW : GOURMET;
  // Takes the same `orderType` as the list below, so that what is fetched and how it is shown
  // can't differ.
  const list = usePickedList(path, orderType);

  return (
    <Page clearOf={TOP_AND_SIDES}>
      <NewCommonHeader
        title={title}
        backButton={navigation.goBack}
        rightComponent={<Image source={icon} style={styles.icon} contentFit="contain" />}
      />
      <MerchantList
        showFreeDelivery
        list={list}
        orderType={orderType}
        source={title}
        empty={nothingHere}
        openMerchant={(target) => openMenu(navigation, target)}
        report={(event, merchant, position) =>
          explorePerformanceEvents(event, title, merchant, position)
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({ icon: { width: fontRatio(36), height: fontRatio(36) } });
