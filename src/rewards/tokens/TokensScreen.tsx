import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { LongList } from '@/platform/longList/LongList';
import { Page } from '@/ui/frame/Page';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';
import { ZeroState } from '@/ui/frame/ZeroState';
import { Loader } from '@/ui/loader/Loader';
import { LoadMoreFooter } from '@/ui/loader/LoadMoreFooter';

import { SummaryCard } from './SummaryCard';
import { TransactionItem } from './TransactionItem';
import { useTokensTransactions } from './useTokensTransactions';

/** The tokens that the person has, and how they came and went. */
export default function TokensScreen({ navigation }: ScreenProps<'Tokens'>) {
  const { summary, list } = useTokensTransactions();
  const { items, loading, failed, hasNextPage, loadNext, refresh } = list;

  if (loading === 'first') {
    return (
      <Page>
        <Loader loading />
      </Page>
    );
  }
  const actions = [
    {
      icon: imageRegistry.help,
      label: 'What are tokens?',
      onPress: () => navigation.navigate('TokenEconomy'),
    },
  ];
  return (
    <ScreenContainer title="Your tokens" actions={actions}>
      {failed && items.length === 0 ? (
        <ZeroState
          title={strings.lblSomethingWent}
          subtitle=""
          actionLabel={strings.lblRefresh}
          onAction={() => void loadNext()}
        />
      ) : (
        <>
          <View style={styles.band}>
            <SummaryCard
              icon={imageRegistry.coinIcon}
              title={summary.availableTokens}
              subtitle="available"
            />
            <SummaryCard title={`₹${summary.redeemedTokensValueInRs}`} subtitle="saved" />
          </View>
          <LongList
            data={items}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item }) => <TransactionItem transaction={item} />}
            above={
              <Text accessibilityRole="header" style={styles.heading}>
                Your token activity
              </Text>
            }
            below={
              <View style={styles.foot}>
                <LoadMoreFooter
                  hasNextPage={hasNextPage}
                  isLoadingMore={loading === 'next'}
                  loadMore={() => void loadNext()}
                />
              </View>
            }
            refreshing={loading === 'refresh'}
            onRefresh={() => void refresh()}
          />
        </>
      )}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginHorizontal: -percentOfWidth(5),
    paddingVertical: fontRatio(14),
    backgroundColor: colorPalette.newLightYellow,
  },
  heading: { ...textStyles.cardTitle, paddingTop: fontRatio(18), paddingBottom: fontRatio(6) },
  foot: { paddingBottom: fontRatio(20) },
});
