/*
 * Lays out the page of one outlet: floating controls, the list of dishes, and the windows or error
 * pages above them. The visit and its state come in as props, and the rows are derived from the
 * menu and the attributes chosen in the store. The scroll helper shares a ref with the list and
 * decides whether the floating buttons or the pinned header are drawn. Windows the person opens
 * are held in one value, partly drawn here and partly handed to MenuPopups.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DishSheets } from '@/cart/options/DishSheets';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { setMenuAttributes } from '@/core/store/cartSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { SaveRestaurant } from '@/listings/SaveRestaurant';
import { onBackButton } from '@/platform/backButton/backButton';
import type { LongListControls } from '@/platform/longList/types';
import { BackButton } from '@/ui/buttons/BackButton';
import { Error500View } from '@/ui/frame/Error500View';
import { Gone } from '@/ui/frame/Gone';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';

import { MenuHeader } from './header/MenuHeader';
import { PinnedHeader } from './header/PinnedHeader';
import { Address } from './info/Address';
import { FullMenu } from './info/FullMenu';
import { CategoryPill } from './list/CategoryPill';
import { ListView } from './list/ListView';
import { useMenuScroll } from './list/useMenuScroll';
import { useRecyclerList } from './list/useRecyclerList';
import { MenuPopups } from './MenuPopups';
import { ServiceabilityMessageContainer } from './modes/ServiceabilityMessageContainer';
import type { useMenuVisit } from './useMenuVisit';
import { MenuFoot } from './wayToCart/MenuFoot';

/**
 * The parent spreads the hook's whole result into the props, so this type follows the hook.
 */
type Props = ScreenProps<'RestaurantsDetails'> & ReturnType<typeof useMenuVisit>;

/** From these, going back would lead round in a circle. */
const CART_SCREENS = ['CartScreen', 'ServiceableAddressess'];

/** What there is to see of an outlet: its menu, and what lies over it. */
export function RestaurantsDetails({ navigation, route, visit, state }: Props) {
  const { restaurant, menu, mode, merchantId, broken, isRetrying } = state;
  const dispatch = useAppDispatch();
  const selectedAttr = useAppSelector(({ cartReducer }) => cartReducer.menuAttributes);
  const list = useRef<LongListControls>(null);
  // `handleToggle` is kept apart because it is wrapped below; the rest goes to the list as it is.
  const { handleToggle, ...rows } = useRecyclerList(menu, selectedAttr);
  const scroll = useMenuScroll(list, rows.categoriesIndexes);
  // A single value, so opening one window replaces another and two can't be open together.
  const [front, setFront] = useState<'info' | 'fullMenu' | 'outlets' | 'addresses'>();
  const close = () => setFront(undefined);

  const goBack = () => {
    // The entry before the current one is the screen that going back would show. With Home,
    // CartScreen and this screen on the stack, `index` is 2 and the name at 1 is CartScreen, so
    // everything is popped down to Home. At index 0 there is no entry, the name becomes empty, and
    // plain `goBack` is used.
    const { routes, index } = navigation.getState();
    if (CART_SCREENS.includes(routes[index - 1]?.name ?? '')) navigation.popToTop();
    else navigation.goBack();
  };
  // An effect event sees the latest props, although the listener below is registered only once.
  const backButton = useEffectEvent(() => {
    // This screen can stay mounted beneath another, and a back press meant for that one mustn't
    // move it.
    if (!navigation.isFocused()) return false;
    goBack();
    return true;
  });
  // What `onBackButton` returns serves as the effect's cleanup when the screen unmounts.
  useEffect(() => onBackButton(() => backButton()), []);

  const hasDishes = rows.categoriesIndexes.length > 0;
  const jumpOnOpening = useEffectEvent(() => {
    if (hasDishes && route.params.jump_to_category) {
      scroll.scrollToIndex(rows.categoriesIndexes[0]!);
    }
  });
  // Depends on whether there are categories, not on the rows themselves, so folding a category or
  // filtering dishes doesn't jump again while some remain. It runs again when the list turns from
  // empty to filled, which covers a menu that arrives after mounting.
  useEffect(() => jumpOnOpening(), [hasDishes]);

  const handleAttr = (label: string) => {
    // Holds the state before the press, so the event is sent only when a filter is switched on.
    const isOff = !selectedAttr.includes(label);
    if (isOff) void combinedEvents('item_filter_applied', { Item_type: label });
    // Both branches build a new array, since state in the store mustn't be changed in place. With
    // "A" chosen, pressing "B" stores "A" and "B"; pressing "A" stores an empty list.
    dispatch(
      setMenuAttributes(
        isOff ? [...selectedAttr, label] : selectedAttr.filter((one) => one !== label),
      ),
    );
  };
  // The mode can still be empty here, in which case the search opens for delivery.
  const openSearch = () =>
    navigation.navigate('RestaurantItemSearch', {
      merchantId,
      orderType: mode || 'delivery',
      selectedAttributes: selectedAttr,
      chainId: restaurant?.chain_id,
      kitchenName: restaurant?.name ?? '',
    });
  const openFullMenu = () => {
    // Read at the moment of the press: subscribing would render the whole page anew at changes
    // that only this event needs.
    const { activeMerchant, activeRestaurant } = store.getState().cartReducer;
    void combinedEvents('menu_viewed', {
      Merchant_ID: activeMerchant,
      View_store_source: 'Restaurant Page',
      Merchant_name: activeRestaurant.name,
    });
    setFront('fullMenu');
  };

  const filters = {
    selectedAttr,
    handleAttr,
    searchLabel: `Search in ${restaurant?.name ?? ''}`,
    openSearch,
  };

  return (
    <DishSheets>
      <View style={styles.body}>
        {/* All that floats comes first, so that keys needn't pass every dish to get there. */}
        {!scroll.isScrolled && (
          <View style={styles.back}>
            <BackButton isShadow onPress={goBack} />
            {restaurant && (
              <SaveRestaurant
                withBorder
                merchantData={restaurant}
                saveImagePadding={fontRatio(10)}
                saveImageStyles={styles.saveIcon}
              />
            )}
          </View>
        )}
        {scroll.isScrolled && (
          <PinnedHeader
            {...filters}
            labels={Object.keys(menu?.item_attributes ?? {})}
            areChipsShown={scroll.areChipsShown}
            goBack={goBack}
          >
            {restaurant && (
              <ServiceabilityMessageContainer
                fromMainScreen
                restaurantData={restaurant}
                isSlotMissed={state.isSlotMissed}
              />
            )}
            <CategoryPill row={rows.recyclerData[scroll.category ?? -1]} />
          </PinnedHeader>
        )}
        {!!menu?.brands[0]?.categories.length && (
          <MenuFoot
            visit={visit}
            state={state}
            menu={menu}
            isFromBumper={route.params.isFromBumper}
            openFullMenu={openFullMenu}
          />
        )}
        <ListView
          ref={list}
          rows={rows}
          menuList={menu}
          restaurantData={restaurant}
          header={
            <MenuHeader
              {...filters}
              visit={visit}
              state={state}
              openOutlets={() => setFront('outlets')}
              openInfo={() => setFront('info')}
            />
          }
          handleToggle={(categoryId) => {
            // The scroll helper has to hear of the shift before the rows change.
            scroll.expectShift();
            handleToggle(categoryId);
          }}
          handleScroll={scroll.handleScroll}
        />
      </View>
      <MenuPopups
        navigation={navigation}
        visit={visit}
        state={state}
        front={front === 'outlets' || front === 'addresses' ? front : undefined}
        open={setFront}
      />
      {front === 'info' && restaurant && <Address restaurantInfo={restaurant} onClose={close} />}
      {front === 'fullMenu' && (
        <FullMenu
          menuList={rows.recyclerData}
          scrollToIndex={(index) => {
            // The index counts in `recyclerData`, the same rows that the list shows, so it needs
            // no conversion.
            close();
            scroll.scrollToIndex(index);
          }}
          onClose={close}
        />
      )}
      {broken?.isGone && (
        <Page style={StyleSheet.absoluteFill}>
          <NewCommonHeader title="" backButton={goBack} />
          <Gone
            title="This restaurant is gone."
            subtitle="It no longer takes orders on Morsle."
            onLeave={goBack}
          />
        </Page>
      )}
      {broken && !broken.isGone && (
        <Error500View
          isServerError={broken.isServerError}
          refreshing={isRetrying}
          // A new connection tries again, too: not for who has gone on to another menu.
          onRefresh={() => {
            if (navigation.isFocused()) void visit.retry();
          }}
          onBack={goBack}
        />
      )}
    </DishSheets>
  );
}

/**
 * The body's `zIndex` of 0 is meant to keep the floating row's 1 inside it: above the dishes,
 * though drawn before them, but not above the windows that follow the body. With "box-none" the
 * gap between the two buttons lets touches through to the list.
 */
const styles = StyleSheet.create({
  body: { flex: 1, zIndex: 0, overflow: 'hidden', backgroundColor: colorPalette.palePurple },
  back: {
    position: 'absolute',
    top: percentOfWidth(6),
    left: percentOfWidth(6),
    right: percentOfWidth(5),
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  saveIcon: { width: fontRatio(20), height: fontRatio(20) },
});
