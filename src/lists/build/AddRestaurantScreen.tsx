/*
 * Lets a person search for restaurants and tick them for a list. The slug from the route goes to
 * the search, the draft hooks, the rows and the strip of selected restaurants, so they all work on
 * the same list. useListSearch supplies the rows and the states of loading, failure and further
 * results, which decide what stands below the list. Confirming goes through useConfirmSelection,
 * whose isSaving drives the loader around everything but the top bar.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { LongList } from '@/platform/longList/LongList';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { NoDataFound } from '@/ui/frame/NoDataFound';
import { screenStyles } from '@/ui/frame/screenStyles';
import { PageAboveKeyboard } from '@/ui/inputs/PageAboveKeyboard';
import { PageFooter } from '@/ui/inputs/PageFooter';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';
import { SearchBar } from '@/ui/search/SearchBar';
import { SearchItemSkelton } from '@/ui/skeletons/SearchItemSkelton';

import { useFromDraft } from '../draft';
import { AddRestaurantCard } from './AddRestaurantCard';
import { BackButtonWithGuidelines } from './BackButtonWithGuidelines';
import { SelectedRestaurants } from './SelectedRestaurants';
import { useConfirmSelection } from './useConfirmSelection';
import { keyOfRow, useListSearch } from './useListSearch';

/** Picks the restaurants of a new list, or changes those of a saved one. */
export default function AddRestaurantScreen({
  navigation,
  route: { params },
}: ScreenProps<'AddRestaurant' | 'EditRestaurant'>) {
  // The params may be missing altogether, as when the naming step comes here without any. The slug
  // is then undefined, which stands for the new list in the draft functions.
  const slug = params?.slug;
  // The list_id serves the search alone; the rest of the screen goes by the slug.
  const search = useListSearch(slug, params?.list_id);
  // Two strings are in play: text fills the field and the title, while query goes to the rows,
  // which report it when a restaurant is toggled.
  const { text, query, rows, isLoading, hasFailed, canLoadMore, isLoadingMore } = search;
  const listTitle = useFromDraft(slug, ({ body }) => body);
  // With nothing picked the confirm button is disabled. Taking the last restaurant out of the
  // strip disables it again, and so does a search that is still loading.
  const isEmpty = useFromDraft(slug, ({ restaurants }) => restaurants.length === 0);
  const { isSaving, confirm } = useConfirmSelection(navigation, slug);

  // The top bar stands outside FullScreenLoader, so going back stays possible while a save runs.
  // Below the rows, the retry shows after a failure even if some rows are there already, and the
  // button for more shows whenever canLoadMore is set. EmptyView needs zero rows and neither of
  // these two: with no rows but canLoadMore true, the button stands there alone.
  return (
    <PageAboveKeyboard>
      <View style={styles.top}>
        <BackButtonWithGuidelines
          onPress={() => navigation.goBack()}
          onGuidelinesPress={() =>
            navigation.navigate('MyWebView', { url: strings.community_guidelines_url })
          }
        />
      </View>
      <FullScreenLoader isLoading={isSaving}>
        <View style={styles.search}>
          <SearchBar
            renderSearch
            renderClear
            isFocused={false}
            placeholderText={strings.lblSearchARestaurant}
            value={text}
            onChangeText={search.changeText}
          />
          <ResultTitle searchStr={text} listTitle={listTitle} />
        </View>
        <LongList
          data={rows}
          keyExtractor={keyOfRow}
          renderItem={({ item, index }) => (
            <AddRestaurantCard slug={slug} aData={item} index={index} merchantSearch={query} />
          )}
          above={<View style={styles.margin} />}
          below={
            <>
              {hasFailed && (
                <LoadFailure onRetry={() => void search.retry()} containerStyle={styles.failure} />
              )}
              {canLoadMore && (
                <Press
                  aria-busy={isLoadingMore}
                  disabled={isLoadingMore}
                  onPress={() => void search.loadMore()}
                  style={[styles.more, isLoadingMore && styles.faint]}
                >
                  <Text style={textStyles.link}>{strings.lblLoadMore}</Text>
                </Press>
              )}
              {rows.length === 0 && !hasFailed && !canLoadMore && (
                <EmptyView isLoading={isLoading} />
              )}
              <View style={styles.margin} />
            </>
          }
        />
        <PageFooter>
          <View style={styles.footer}>
            <SelectedRestaurants slug={slug} />
            <View style={styles.button}>
              <PrimaryButton
                next
                label={strings.btnConfirmSelection}
                disabled={isEmpty || isLoading}
                onPress={confirm}
              />
            </View>
          </View>
        </PageFooter>
      </FullScreenLoader>
    </PageAboveKeyboard>
  );
}

/**
 * Trimming is only for the choice between the two titles: three spaces count as no search and show
 * the list's title. Otherwise the text is shown as typed but in capitals, so "sushi" ends up as
 * "SUSHI" in quotes after the label.
 */
const ResultTitle = ({ searchStr, listTitle }: { searchStr: string; listTitle: string }) => (
  <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
    {searchStr.trim()
      ? `${strings.lblSearchingFor}"${searchStr.toUpperCase()}"`
      : `${strings.lblSelectRestaurants}"${listTitle.toUpperCase()}"`}
  </Text>
);

/**
 * No rows can mean two things: while loading, eight placeholders are drawn, and afterwards the
 * message that nothing was found. The placeholders are hidden from screen readers because they
 * carry no content, and an index will do as their key because they never change places.
 */
const EmptyView = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? (
    <View aria-hidden style={screenStyles.spaceHorizontal}>
      {Array.from({ length: 8 }, (_, index) => (
        <SearchItemSkelton key={index} />
      ))}
    </View>
  ) : (
    <NoDataFound
      heading={strings.lblNoRestaurantShowedHeadingMain}
      subheading={strings.lblTryModifying}
    />
  );

/**
 * The row for more results has a minHeight and not a height, so it keeps its press area and can
 * still grow with a larger font.
 */
const styles = StyleSheet.create({
  // Over the loader: nobody is kept here by a slow reply.
  top: { zIndex: 1000 },
  margin: { height: percentOfHeight(2) },
  search: { gap: fontRatio(14), paddingTop: fontRatio(4), paddingHorizontal: percentOfWidth(5) },
  title: { ...textStyles.label, color: colorPalette.slate },
  // The button stays above the footer.
  failure: { height: percentOfHeight(45) },
  more: { alignItems: 'center', justifyContent: 'center', minHeight: fontRatio(48) },
  faint: { opacity: 0.4 },
  footer: {
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  button: { alignItems: 'center', paddingVertical: fontRatio(12) },
});
