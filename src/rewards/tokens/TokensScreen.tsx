/*
 * Shows the token balance, the rupees saved and a paged list of transactions. One hook supplies
 * both the summary and the list, so loading a page can change the numbers in the band as well as
 * the rows. What stands below the rows depends on whether there are any: a footer that loads more,
 * or a ListFoot that is given the skeleton and the texts for an empty list. A first load that
 * failed hides the band and the heading, so that no balance is suggested.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { LongList } from '@/platform/longList/LongList';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';
import { ListFoot } from '@/ui/loader/ListFoot';
import { LoadMoreFooter } from '@/ui/loader/LoadMoreFooter';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { SummaryCard } from './SummaryCard';
import { TransactionItem } from './TransactionItem';
import { useTokensTransactions } from './useTokensTransactions';

/** Until the backend has told a number. */
const UNKNOWN = '…';

/** The tokens that the person has, and how they came and went. */
export default function TokensScreen({ navigation }: ScreenProps<'Tokens'>) {
  // The summary may hold a balance from the store before the first reply, while the saved amount
  // always waits for one.
  const { summary, list } = useTokensTransactions();
  const { items, loading, failed, hasNextPage, loadNext, refresh } = list;
  // Undefined means not told yet and is drawn as "₹…". A saved amount of 0 is a real answer and
  // goes through rupees like any other.
  const { redeemedTokensValueInRs: saved } = summary;
  const explain = () => navigation.navigate('TokenEconomy');
  const actions = [{ icon: imageRegistry.help, label: 'What are tokens?', onPress: explain }];
  // Both halves are needed. If page 2 fails after page 1 brought 20 rows, failed is true but
  // items.length is 20, so the band and heading stay. Only a failure with nothing to show removes
  // them.
  const isMissing = failed && items.length === 0;
  // Rows are keyed by their position because a transaction carries no id of its own. The promises
  // of loadNext and refresh are dropped with void, so the screen learns how they ended from
  // loading and failed alone.
  return (
    <ScreenContainer title="Your tokens" actions={actions} withPadding={false}>
      {!isMissing && (
        <View style={styles.band}>
          <SummaryCard
            icon={imageRegistry.coinIcon}
            title={summary.availableTokens ?? UNKNOWN}
            subtitle="available"
          />
          <SummaryCard
            title={saved === undefined ? `₹${UNKNOWN}` : rupees(saved)}
            subtitle="saved"
          />
        </View>
      )}
      <LongList
        data={items}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <TransactionItem transaction={item} />}
        above={
          !isMissing && (
            <Text accessibilityRole="header" style={styles.heading}>
              Your token activity
            </Text>
          )
        }
        below={
          items.length > 0 ? (
            <View style={styles.foot}>
              <LoadMoreFooter
                hasNextPage={hasNextPage}
                isLoadingMore={loading === 'next'}
                loadMore={() => void loadNext()}
              />
            </View>
          ) : (
            <ListFoot
              list={list}
              skeleton={
                <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.skeleton]} />
              }
              firstSkeletons={8}
              empty={{
                title: 'No tokens yet',
                subtitle: 'Earn tokens by helping others discover great food.',
                actionLabel: 'What are tokens?',
                onAction: explain,
              }}
            />
          )
        }
        refreshing={loading === 'refresh'}
        onRefresh={() => void refresh()}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: fontRatio(14),
    backgroundColor: colorPalette.newLightYellow,
  },
  heading: {
    ...textStyles.cardTitle,
    paddingTop: fontRatio(18),
    paddingBottom: fontRatio(6),
    paddingHorizontal: percentOfWidth(5),
  },
  skeleton: { height: fontRatio(42) },
  foot: { paddingBottom: fontRatio(20) },
});
