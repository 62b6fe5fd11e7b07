/*
 * Lists the named categories of the menu in a popup and leads to the one that is tapped. It walks
 * through all rows on the screen and draws an entry for category rows only, but keeps the index
 * each has among all rows. A tap reports the choice and hands that index on.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { BottomPopup } from '@/ui/popups/BottomPopup';

import type { CategoryEntry, MenuRow } from '../list/menuRows';

interface Props {
  /** The rows on the screen. */
  menuList: readonly MenuRow[];
  /** Leads to a row, and closes the list. */
  scrollToIndex: (index: number) => void;
  /**
   * Not called after a choice, as `scrollToIndex` closes the list then.
   */
  onClose: () => void;
}

/** The categories that the menu shows now, to jump to one. */
export function FullMenu({ menuList, scrollToIndex, onClose }: Props) {
  usePopupShown('FUll menu - popup ', 'Menu screen');

  // `index` counts every row, not just categories: with header, category, dish, dish, category,
  // the second category has index 4. The event carries the same number. It is not awaited, so the
  // jump doesn't wait for it.
  const choose = ({ name, category_id: id }: CategoryEntry, index: number) => {
    void combinedEvents('view_category', {
      Category_title: name,
      Category_position: index,
      Category_ID: id,
    });
    scrollToIndex(index);
  };

  // Rows are skipped inside `map`; filtering them beforehand would renumber the rest and lead to
  // the wrong row.
  return (
    <BottomPopup hasList heading="Full Menu" onClose={onClose}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {menuList.map(
          (row, index) =>
            row.type === 'category' &&
            row.item.name !== '' && (
              <SidebarMenu
                key={row.item.pos_category_id}
                item={row.item}
                onPress={() => choose(row.item, index)}
              />
            ),
        )}
      </ScrollView>
    </BottomPopup>
  );
}

/**
 * The count is taken from the category's entry, not from the rows on the screen.
 */
const SidebarMenu = ({ item, onPress }: { item: CategoryEntry; onPress: () => void }) => (
  <Press style={styles.entry} onPress={onPress}>
    <Text style={[textStyles.cardTitle, styles.name]}>{item.name}</Text>
    <Text style={textStyles.strongBody}>{item.item_count}</Text>
  </Press>
);

/**
 * A short list stays as high as its entries, and a long one scrolls once it reaches `maxHeight`.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: percentOfHeight(70), marginVertical: percentOfHeight(1) },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(5),
    paddingVertical: percentOfHeight(1),
  },
  name: { flex: 1 },
});
