/*
 * Turns the record that came with the route into a page of restaurants. The record is read first;
 * its filters decide what is fetched and the way of ordering, while its texts, icon and color
 * dress the page. The title does double duty: it heads the page and names it in the analytics.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { explorePerformanceEvents } from '@/core/analytics/restaurantEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { openMenu } from '@/listings/openMenu';
import { orderingTypeOf, type OrderMode } from '@/listings/orderMode';
import { emptyListTexts } from '@/listings/pages/emptyListTexts';
import { readExploreInfo } from '@/listings/pages/exploreInfo';
import { MerchantList } from '@/listings/pages/MerchantList';
import { useMerchantPages } from '@/listings/pages/useMerchantPages';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { nothingHere } from './nothingHere';

/** Restaurants by the filters of a record, which also says what the page is called and looks like. */
export default function CustomExploreScreen({
  navigation,
  route,
}: ScreenProps<'CustomExploreScreen'>) {
  // From a link it can be anything, or nothing.
  const sent = route.params?.customInfo;
  // Only objects are spread: a text would be spread into its single characters. Null passes the
  // check as well, but spreading null or false adds nothing. The id comes last, so it is 0
  // whatever was sent.
  const info = readExploreInfo({ ...(typeof sent === 'object' && sent), id: 0 })!;
  // These defaults stand in for undefined only; an empty title gets through and is dealt with
  // below.
  const { page_title: name = '', page_subtitle: subtitle, page_icon: icon, filters = {} } = info;
  // A title of nothing but spaces is trimmed to an empty text and gives way to the general one.
  const title = name.trim() || strings.lblRestaurants;
  const orderType = orderingTypeOf(filters.order_type as OrderMode);
  const { list, whyEmpty } = useMerchantPages(filters);

  // `void` keeps the promise from being returned, as React would take it for a cleanup. The view
  // is reported again only if the title changes.
  useEffect(() => void combinedEvents('page_view', { Page_name: title }), [title]);

  // False without a subtitle and an icon, which becomes undefined for the list below. An icon
  // alone still gets the band: the empty text beside it takes up the width and keeps the icon at
  // the right.
  const band = Boolean(subtitle || icon) && (
    <View style={styles.band}>
      <Text style={styles.subtitle}>{subtitle}</Text>
      {Boolean(icon) && (
        <GumletScaledImage source={{ uri: icon }} style={styles.icon} contentFit="cover" />
      )}
    </View>
  );
  return (
    <Page color={info.page_bg_color?.trim() || colorPalette.pureWhite} clearOf={TOP_AND_SIDES}>
      <NewCommonHeader title={title} backButton={navigation.goBack} />
      <MerchantList
        list={list}
        orderType={orderType}
        source={title}
        empty={
          whyEmpty?.type === 'location_not_serviciable' ? emptyListTexts(whyEmpty) : nothingHere
        }
        header={band || undefined}
        openMerchant={(target) => openMenu(navigation, target)}
        report={(event, merchant, position) =>
          explorePerformanceEvents(event, title, merchant, position)
        }
      />
    </Page>
  );
}

/**
 * The radius is half of this, which makes the icon a circle.
 */
const ICON = fontRatio(56);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    paddingVertical: percentOfHeight(1),
  },
  subtitle: { flex: 1, ...textStyles.body },
  icon: { width: ICON, height: ICON, borderRadius: ICON / 2 },
});
