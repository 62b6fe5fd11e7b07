/*
 * Lists earlier questions similar to the one being asked and lets the person post theirs all the
 * same. The list arrives complete in the route's params, so nothing is fetched here. The header
 * just goes back, while the button returns to the question screen with isConfirmed set.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';

import { PastRecco } from './PastRecco';

/** What others have asked and were told, before the same question is asked again. */
export default function PastFavouritesReccoScreen({
  navigation,
  route,
}: ScreenProps<'PastFavouritesRecco'>) {
  // popTo returns to the question screen that is already in the stack rather than opening another
  // on top. The button is told not to debounce, so keeping a double press from confirming twice
  // rests on the focus check.
  const continuePosting = () => {
    // Its second press finds the screen gone.
    if (navigation.isFocused()) navigation.popTo('AskRecommendation', { isConfirmed: true });
  };

  // The button stands outside the list and so stays in reach however many questions there are.
  return (
    <Page>
      <NewCommonHeader title="" backButton={() => navigation.goBack()} />
      <FlatList
        data={route.params.feeds}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={
          <View style={styles.heading}>
            <Text accessibilityRole="header" style={textStyles.pageTitle}>
              Past favourites
            </Text>
            <Text style={textStyles.body}>See what others have suggested for similar tastes</Text>
          </View>
        }
        renderItem={({ item }) => (
          <PastRecco
            title={item.title}
            time={item.updated_at}
            similarReccos={item.restaurant_details}
            slug={item.slug}
          />
        )}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
      />
      <View style={styles.footer}>
        <PrimaryButton noDebounce label="CONTINUE POSTING" onPress={continuePosting} />
      </View>
    </Page>
  );
}

/**
 * The list's gap also separates the heading from the first card, on top of the heading's own
 * padding.
 */
const styles = StyleSheet.create({
  list: {
    gap: fontRatio(14),
    paddingBottom: fontRatio(16),
    paddingHorizontal: percentOfWidth(5),
  },
  heading: { gap: fontRatio(2), paddingBottom: fontRatio(4) },
  footer: {
    alignItems: 'center',
    paddingVertical: fontRatio(12),
    backgroundColor: colorPalette.pureWhite,
  },
});
