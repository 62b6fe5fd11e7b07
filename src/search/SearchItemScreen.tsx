/*
 * Lets a person type, pick a suggestion or an idea, and see results, all on one screen. Two pieces
 * of state steer it: the text in the field, and searched, which is null until a search is made.
 * While searched is null the screen shows ideas for a blank field and suggestions for a filled
 * one; once it is set, SearchResults takes their place. Typing again sets it back to null.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { mixpanelOnlyEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { globalSession } from '@/core/session/globalSession';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { openHit } from '@/feed/search/openHit';
import { useFilterActions } from '@/listings/filters/useFilterActions';
import { orderingTypeOf } from '@/listings/orderMode';
import { coversPage, dismissKeyboard } from '@/platform/keyboard/keyboard';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { AnimatedSearchBar } from '@/ui/search/AnimatedSearchBar';

import { openFoundRestaurant } from './openFoundRestaurant';
import { SearchIdeas } from './parts/SearchIdeas';
import { SearchResults } from './parts/SearchResults';
import { Suggestions } from './parts/Suggestions';
import type { SearchSuggestion } from './searchTypes';
import { useSuggestions } from './useSuggestions';

/** Finds restaurants and dishes by name or cuisine, and what people say about food. */
export default function SearchItemScreen({ navigation, route }: ScreenProps<'SearchItem'>) {
  const orderType = orderingTypeOf(route.params?.orderType);
  // Without a parameter the search counts as one for food, so a restaurant opens its menu.
  const isFrom = route.params?.isFrom ?? 'food';
  const { bottom } = useSafeAreaInsets();
  const { openCuisine } = useFilterActions(orderType);
  const [text, setText] = useState('');
  /** What the results are for; null while the text is still being typed. */
  const [searched, setSearched] = useState<{ text: string; isForDish: boolean } | null>(null);
  // After a search the hook is given an empty text in place of the term, so the term that search
  // writes into the field isn't treated as something typed.
  const suggestions = useSuggestions(searched === null ? text : '', orderType, isFrom);

  const search = (wanted: string, { isForDish = false } = {}) => {
    const term = wanted.trim();
    // A blank field, such as three spaces, trims to nothing, and the screen stays as it was.
    if (!term) return;
    // A tap on a suggestion leaves the keyboard open, over the results.
    if (coversPage()) dismissKeyboard();
    // The trimmed term goes into the field and the results together. Setting the state directly
    // matters: going through the field's change handler would set searched back to null.
    setText(term);
    setSearched({ text: term, isForDish });
    mixpanelOnlyEvents('search', { Search_term: term });
  };

  const openRestaurant = (merchant: Parameters<typeof openFoundRestaurant>[1]) =>
    openFoundRestaurant(navigation, merchant, { orderType, isFrom });

  // The order of the branches decides. Restaurant and cuisine are recognised by type, then a
  // post_type makes it a post, then a record_type makes it another kind of hit, and what is left
  // is searched for by name. A suggestion with post_type 'simple_post' and id '12-wrap' opens as a
  // post with that slug; with post_type null and no record_type its name becomes the search.
  const follow = (suggestion: SearchSuggestion, position: number) => {
    const { type, id, name, post_type: postType, record_type: recordType } = suggestion;
    // Only the id is known here. Without a feed_restaurant_id, openFoundRestaurant goes to the
    // menu, even for a search that came from the feed.
    if (type === globalSession.RESTAURANT) openRestaurant({ id: Number(id) });
    else if (type === globalSession.CUISINE) openCuisine(id);
    else if (postType) {
      const hit = { record_type: 'Post', post_type: postType, slug: String(id) } as const;
      openHit(navigation, hit, position, text.trim());
    } else if (recordType) {
      // Unlike a post, which is named by a slug in text form, this hit carries the id unchanged as
      // user_id.
      openHit(navigation, { record_type: recordType, user_id: id }, position, text.trim());
    } else search(name, { isForDish: type === globalSession.DISH });
  };

  // Page clears only the top and the sides, so the scrolled content adds the bottom inset itself.
  // Taps are "handled" there so that a row reacts to the first press while the keyboard is open.
  return (
    <Page clearOf={TOP_AND_SIDES}>
      <View style={styles.bar}>
        <AnimatedSearchBar
          renderBack
          renderSearch
          renderClear
          value={text}
          onBackPress={navigation.goBack}
          onChangeText={(typed) => {
            // Each edit also drops the results, since they belong to the earlier term.
            setText(typed);
            setSearched(null);
          }}
          onSubmitEditing={() => search(text)}
        />
      </View>
      {searched === null ? (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={[styles.content, { paddingBottom: bottom + fontRatio(20) }]}
        >
          {text.trim() ? (
            <Suggestions
              text={text}
              suggestions={suggestions}
              onPress={follow}
              onSearch={() => search(text)}
            />
          ) : (
            <SearchIdeas
              isFrom={isFrom}
              onCuisine={openCuisine}
              onMerchant={openRestaurant}
              onHit={(hit, position) => openHit(navigation, hit, position, '')}
            />
          )}
        </ScrollView>
      ) : (
        <SearchResults {...searched} orderType={orderType} isFrom={isFrom} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: percentOfWidth(5), paddingVertical: fontRatio(10) },
  content: { paddingHorizontal: percentOfWidth(5) },
});
