/*
 * Stacks the parts above the dishes: banner, outlet details, order modes, coupons, filters with
 * search, earlier order and gifts. Each part appears as soon as its own data is there, so the
 * header fills up step by step. Skeletons stand in only during a first load without any menu. The
 * header keeps no state; choices go back through the visit and the handlers.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { FreeItems } from '../gifts/FreeItems';
import { FoodItemSkelton, OrderCategorySkeleton, OrderTypeSkelton } from '../MenuSkeletons';
import type { MenuState } from '../menuState';
import type { MenuVisit } from '../menuVisit';
import { OrderMode } from '../modes/OrderMode';
import { MenuBanner } from './MenuBanner';
import { OfferList } from './OfferList';
import { OrderType } from './OrderType';
import { ReorderSection } from './ReorderSection';
import { RestaurantDetails } from './RestaurantDetails';

interface Props {
  /**
   * Its chooseMode and pressClock are handed on as bare functions, so they have to work without
   * the visit as their this.
   */
  visit: MenuVisit;
  state: MenuState;
  selectedAttr: readonly string[];
  handleAttr: (label: string) => void;
  searchLabel: string;
  openSearch: () => void;
  /**
   * Passed on only if there is more than one outlet; otherwise the details get undefined, as there
   * is nothing to choose.
   */
  openOutlets: () => void;
  openInfo: () => void;
}

/** What stands over the dishes and scrolls away with them. */
export function MenuHeader({
  visit,
  state: { restaurant, menu, mode, isSlotMissed, outlets, isLoading, previousOrder },
  selectedAttr,
  handleAttr,
  searchLabel,
  openSearch,
  openOutlets,
  openInfo,
}: Props) {
  // A menu that is fetched again, for another time, stays until the new one is there.
  const isEmpty = isLoading && !menu;
  // Looks at the first brand only. A missing menu, no brands or no categories all give false,
  // which hides the filters and the search. The check also assures TypeScript that the menu is
  // defined where its item_attributes are read.
  const hasDishes = !!menu?.brands[0]?.categories.length;

  // The banner stands outside all conditions and copes with an undefined menu itself, so the space
  // at the top is taken from the first render. The earlier order depends on neither menu nor
  // restaurant and can show up above the skeletons. The gifts need both, as the menu lists them
  // and the restaurant tells whether they can be pre-ordered.
  return (
    <View style={styles.header}>
      <MenuBanner menuList={menu} />
      {!isEmpty && restaurant && (
        <>
          <RestaurantDetails
            restaurantData={restaurant}
            deliveryMethod={mode}
            openOutlets={outlets.length > 1 ? openOutlets : undefined}
            openInfo={openInfo}
          />
          <View style={styles.modes}>
            <OrderMode
              restaurantData={restaurant}
              deliveryMethod={mode}
              isSlotMissed={isSlotMissed}
              setDeliveryMethod={visit.chooseMode}
              onSelectPreOrder={visit.pressClock}
            />
          </View>
        </>
      )}
      {menu && <OfferList arrOfferList={menu.offers} />}
      {hasDishes && (
        <OrderType
          labels={Object.keys(menu.item_attributes)}
          selectedAttr={selectedAttr}
          handleAttr={handleAttr}
          searchLabel={searchLabel}
          openSearch={openSearch}
        />
      )}
      {!!previousOrder?.order_items?.length && (
        <ReorderSection title="Explore your favourites" orderData={previousOrder} />
      )}
      {menu && restaurant && <FreeItems menuDetails={menu} restaurantData={restaurant} />}
      {isEmpty && (
        <View style={styles.skeletons}>
          <OrderTypeSkelton />
          <OrderCategorySkeleton />
          <FoodItemSkelton />
          <FoodItemSkelton />
          <FoodItemSkelton />
          <FoodItemSkelton />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colorPalette.white },
  modes: { marginBottom: percentOfHeight(1.5) },
  skeletons: { padding: percentOfWidth(5) },
});
