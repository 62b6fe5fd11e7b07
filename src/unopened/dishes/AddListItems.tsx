/** Nothing opens this sheet. Here people would pick or read the dishes that a list recommends. */
import { useEffect, type ReactNode } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import type { ListDish, MentionedRestaurant } from '@/core/text/mentions';
import { CheckBox } from '@/lists/build/CheckBox';
import { changeDraft } from '@/lists/draft';
import { Press } from '@/ui/buttons/Press';
import { KeyboardGap } from '@/ui/inputs/KeyboardGap';
import { PopupButton } from '@/ui/popups/PopupButton';
import { PopupCard } from '@/ui/popups/PopupCard';
import { popupStyles } from '@/ui/popups/popupStyles';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';
import { SearchBar } from '@/ui/search/SearchBar';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { withoutMenuDishes } from './dishes';
import { useListItems } from './useListItems';

/**
 * What both modes share. `isFromRecommended` tells them apart, and TypeScript narrows the props by
 * it, so a reader must bring its dishes and a picker its restaurant.
 */
interface Sheet {
  isShowModal: boolean;
  /** Called with false. */
  onRequestClose: (isOpen: false) => void;
  merchantData: Pick<MentionedRestaurant, 'name' | 'merchant_info'>;
}

interface Picking extends Sheet {
  isFromRecommended?: false;
  /** Of the list that is edited. */
  slug?: string;
  restaurant_id: Id;
  merchand_id: Id;
  /**
   * Left out, it counts as "New", both for the label of the button and for what closing does.
   */
  isFrom?: 'New' | 'Edit';
}

interface Reading extends Sheet {
  isFromRecommended: true;
  /**
   * Shown as given: reading neither loads nor changes a draft.
   */
  arrData: readonly ListDish[];
  onMerchantClick: () => void;
}

/**
 * Chooses between the two modes and owns what they share: heading, restaurant name and closing.
 * `useListItems` is called inside `DishesToPick` and not here, so that reading sets off no search
 * and no draft subscription.
 */
export function AddListItems(props: Picking | Reading) {
  const { isShowModal } = props;
  // Depends on `isShowModal` alone, so the event goes out once per opening and not on each render.
  // A sheet that is mounted hidden reports nothing until it is shown.
  useEffect(() => {
    if (!isShowModal) return;
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Add items - popup',
      Pop_up_page: 'Create list screen',
    });
  }, [isShowModal]);

  // Dismissing the sheet and closing the card both end here, whereas the confirming button calls
  // `onRequestClose` itself. That difference is what keeps confirmed picks: passing this function
  // to the button would empty them for a new list.
  const close = () => {
    props.onRequestClose(false);
    // What was ticked for a new list counts once the button has confirmed it.
    if (props.isFromRecommended || props.isFrom === 'Edit') return;
    // Only dishes of the menu are dropped; those added by name stay in the draft. The id becomes a
    // string because restaurants are found by strict comparison with a string key: 71002 has to be
    // "71002".
    changeDraft(props.slug, (draft) => withoutMenuDishes(draft, String(props.restaurant_id)));
  };

  return (
    <SlidingSheet isVisible={isShowModal} onDismiss={close}>
      <PopupCard hasList onClose={close}>
        <Text accessibilityRole="header" style={popupStyles.popupHeading}>
          {strings.lblAddRecommendedItem}
        </Text>
        <Text style={styles.restaurant}>{props.merchantData.name}</Text>
        <DashBorder />
        {props.isFromRecommended ? <DishesToRead {...props} /> : <DishesToPick {...props} />}
      </PopupCard>
      <KeyboardGap />
    </SlidingSheet>
  );
}

/**
 * `item_name` wins when both are there. A dish such as `{ id: 1, name: 'Idli' }` falls back to
 * "Idli", and one with neither gives an empty row.
 */
const nameOf = ({ item_name: itemName, name }: ListDish): string => itemName ?? name ?? '';
/**
 * `FlatList` expects string keys, while ids may be numbers.
 */
const keyExtractor = ({ id }: ListDish) => String(id);

/**
 * Its rows get neither `isPicked` nor `onPress`, so they show no box, have no checkbox role and
 * can't be pressed.
 */
const DishesToRead = ({ arrData, onMerchantClick }: Reading) => (
  <>
    <FlatList
      data={arrData}
      keyExtractor={keyExtractor}
      renderItem={({ item }) => <Row name={nameOf(item)} />}
      ListEmptyComponent={<Hint />}
      style={styles.list}
    />
    <PopupButton noDebounce next label={strings.lblOrderNow} onPress={onMerchantClick} />
  </>
);

/**
 * Each tick is written to the draft at once, so the button at the bottom has nothing to save and
 * merely closes the sheet.
 */
function DishesToPick({
  slug,
  restaurant_id: restaurantId,
  merchand_id: Merchant_ID,
  merchantData,
  isFrom = 'New',
  onRequestClose,
}: Picking) {
  // Undefined when the restaurant has no `merchant_info`. It is used for analytics only, so
  // picking works without it.
  const Chain_ID = merchantData.merchant_info?.chain_id as Id | undefined;
  const list = useListItems({
    slug,
    restaurantId,
    merchant: { Merchant_ID, Chain_ID, Merchant_name: merchantData.name },
  });
  // `extraData` is needed because a tick changes `picked` but not `data`, and `FlatList` wouldn't
  // redraw its rows otherwise. When there are no rows, loading is tested first, so a dish isn't
  // offered as new before the search has answered; then comes the unknown text, and last the hint.
  // Handled taps let a row be ticked while the keyboard is open, where the first tap would
  // otherwise only close it.
  return (
    <>
      <View style={styles.search}>
        <SearchBar
          renderSearch
          renderClear
          isFocused={false}
          placeholderText={strings.lblSearchARestaurantItems}
          value={list.text}
          onChangeText={list.changeText}
        />
      </View>
      <FlatList
        data={list.dishes}
        extraData={list.picked}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => (
          <Row
            name={nameOf(item)}
            isPicked={list.picked.has(item.id)}
            onPress={() => list.pick(item)}
          />
        )}
        ListEmptyComponent={
          list.isLoading ? (
            <ActivityIndicator color={colorPalette.eggPlant} style={styles.empty} />
          ) : list.unknown ? (
            <Row name={list.unknown} isPicked={false} onPress={() => void list.create()}>
              <Text style={textStyles.link}>{strings.lblAddNewItem}</Text>
            </Row>
          ) : (
            <Hint />
          )
        }
        initialNumToRender={10}
        onEndReached={() => void list.loadNext()}
        onEndReachedThreshold={7}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
      />
      <PopupButton
        noDebounce
        next
        label={isFrom === 'Edit' ? strings.lblUpdateItem : strings.lblAddRestaurantItem}
        onPress={() => onRequestClose(false)}
      />
    </>
  );
}

const Hint = () => <Text style={[styles.empty, styles.hint]}>Start typing to add a new item</Text>;

interface RowProps {
  name: string;
  /** Missing where there is nothing to pick. */
  isPicked?: boolean;
  onPress?: () => void;
  /** Under the name. */
  children?: ReactNode;
}

/**
 * `onPress` decides whether the row can be pressed and has a role; `isPicked` decides whether a
 * box is drawn. The comparison with undefined matters, as false must still draw an empty box.
 */
const Row = ({ name, isPicked, onPress, children }: RowProps) => (
  <Press
    accessibilityRole={onPress ? 'checkbox' : undefined}
    aria-checked={isPicked}
    disabled={!onPress}
    onPress={onPress}
    style={styles.row}
  >
    <View style={styles.texts}>
      <Text style={textStyles.strongBody}>{name}</Text>
      {children}
    </View>
    {isPicked !== undefined && <CheckBox isOn={isPicked} />}
  </Press>
);

/**
 * Without growth the list is as tall as its rows, up to 38 percent of the height, and scrolls
 * beyond that, which leaves room for the button below it.
 */
const styles = StyleSheet.create({
  restaurant: { ...textStyles.detail, marginBottom: fontRatio(10) },
  search: { marginTop: fontRatio(14) },
  list: { flexGrow: 0, maxHeight: percentOfHeight(38), marginTop: fontRatio(6) },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(12), minHeight: 44 },
  texts: { flex: 1 },
  empty: { paddingVertical: fontRatio(24) },
  hint: { ...textStyles.body, textAlign: 'center' },
});
