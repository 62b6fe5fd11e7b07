/*
 * Shows a row of picture cards, each of which opens a page for its theme, an offers page or a list
 * of restaurants. The kind of page is worked out from the card by pageOf, and the order type is
 * turned into the number that the offers and list screens take. Until the cards arrive, four blank
 * blocks of the same size keep the row's place.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import type { CustomExploreInfo } from '@/listings/pages/exploreInfo';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { pageOf } from './sectionsApi';

interface Props {
  /** Undefined while they are on their way. */
  cards: readonly CustomExploreInfo[] | undefined;
  orderType: OrderingType;
}

/** Cards that lead to offers, new places and pages about a theme. */
export function ExploreSection({ cards, orderType }: Props) {
  const navigation = useNavigation();

  const open = (card: CustomExploreInfo) => {
    const page = pageOf(card);
    // Delivery becomes 1 and any other order type 2. The custom page does not get this number,
    // only the card itself.
    const deliveryMethod = orderType === 'delivery' ? 1 : 2;
    if (page === 'custom') navigation.navigate('CustomExploreScreen', { customInfo: card });
    else if (page === 'offers') navigation.navigate('OffersDealsScreen', { deliveryMethod });
    else {
      // This branch takes whatever is neither custom nor offers, so each page other than "new"
      // ends up in the Gourmet list.
      const listType = page === 'new' ? 'New' : 'Gourmet';
      navigation.navigate('ExploreListScreen', { deliveryMethod, listType });
    }
    // Cards for new places are reported under one fixed name, whatever their title says; the
    // others under their own title.
    void combinedEvents('explore_component_clicked', {
      component_name: page === 'new' ? strings.NEW_ON_MORSLE : card.card_title,
    });
  };

  if (!cards) {
    return (
      <View style={[skeletonStyles.row, styles.row]}>
        {[1, 2, 3, 4].map((place) => (
          <View key={place} style={[styles.card, skeletonStyles.block]} />
        ))}
      </View>
    );
  }
  // Three cards or fewer fit the window, so scrolling is switched off for them.
  return (
    <ScrollView
      horizontal
      scrollEnabled={cards.length > 3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {cards.map((card) => (
        <Press key={card.id} onPress={() => open(card)} style={styles.card}>
          <GumletScaledImage
            source={{ uri: card.card_icon }}
            style={styles.picture}
            contentFit="contain"
          />
          <Text numberOfLines={1} style={styles.title}>
            {capitalised(card.card_title)}
          </Text>
        </Press>
      ))}
    </ScrollView>
  );
}

/**
 * "new places" becomes "New places"; a missing title becomes an empty string instead of throwing.
 */
const capitalised = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

/**
 * Sized so that four cards roughly fill the window. With 375 across and fontRatio leaving sizes as
 * they are, a card is 0.245 * (375 - 48), about 80 wide. Four of them, three gaps of 8 and two
 * paddings of 16 make about 376.
 */
const WIDTH = 0.245 * (percentOfWidth(100) - fontRatio(48));
const HEIGHT = 1.12 * WIDTH;

const styles = StyleSheet.create({
  row: { gap: fontRatio(8), paddingHorizontal: fontRatio(16) },
  card: {
    width: WIDTH,
    height: HEIGHT,
    overflow: 'hidden',
    borderRadius: fontRatio(10),
    backgroundColor: colorPalette.newLightYellow,
  },
  picture: { position: 'absolute', width: WIDTH, height: HEIGHT },
  title: {
    margin: fontRatio(6),
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(9),
    lineHeight: fontRatio(13),
    color: colorPalette.black,
  },
});
