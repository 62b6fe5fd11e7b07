/*
 * Draws the search page: a bar on top and, below it, either a prompt or the hits. Text and results
 * live in `useFeedSearch`, which starts from the route's parameters; the bar passes typing and
 * submitting back to it, and the new state comes down to `HitList`.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { asLines } from '@/core/text/asLines';
import { NoDataFound } from '@/ui/frame/NoDataFound';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { ListFoot } from '@/ui/loader/ListFoot';
import { SearchBar } from '@/ui/search/SearchBar';
import { FeedSearchItemSkelton } from '@/ui/skeletons/FeedSearchItemSkelton';

import { HitList } from './HitList';
import { useFeedSearch } from './useFeedSearch';

/** Finds posts by a word or tag in them, and people by their name. */
export default function FeedSearchScreen({ navigation, route }: ScreenProps<'FeedSearch'>) {
  const { term, list, changeTerm, searchNow } = useFeedSearch(route.params);
  // There may be no list yet, which counts as no hits.
  const hits = list?.items ?? [];

  // The prompt needs both an empty term and no hits. With a term but no list, `HitList` is drawn
  // without a foot; once there is a list, its foot is given the skeleton and the text for an empty
  // result.
  return (
    <Page clearOf={TOP_AND_SIDES}>
      <View style={styles.bar}>
        <SearchBar
          renderBack
          renderSearch
          renderClear
          value={term}
          onChangeText={changeTerm}
          onSubmitEditing={searchNow}
          onBackPress={navigation.goBack}
        />
      </View>
      {hits.length === 0 && term === '' ? (
        <Text style={styles.prompt}>{asLines(strings.lblSearchForAllThings)}</Text>
      ) : (
        <HitList
          hits={hits}
          term={term}
          foot={
            list && (
              <ListFoot
                list={list}
                skeleton={<FeedSearchItemSkelton />}
                empty={<NoDataFound heading={strings.lblNoQuestionText} />}
              />
            )
          }
        />
      )}
    </Page>
  );
}

/**
 * `heading` is spread last in `prompt`, so its values win wherever both set the same property.
 */
const styles = StyleSheet.create({
  bar: {
    paddingTop: fontRatio(10),
    paddingBottom: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  prompt: {
    marginTop: percentOfHeight(20),
    textAlign: 'center',
    ...textStyles.heading,
  },
});
