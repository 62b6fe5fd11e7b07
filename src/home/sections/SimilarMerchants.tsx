/*
 * Shows a band of similar restaurants under the card of the one that was opened last.
 * SimilarMerchants takes the list from the sections context if it belongs to its card, and
 * remembers it so that the band still has content while it waits to close. SteadyRow decides when
 * the band gets or loses its room, and Band draws it, reports it and opens the menu on a tap.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import {
  listComponentPerformanceEvents,
  merchantPerformanceEvents,
} from '@/core/analytics/restaurantEvents';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { openMenu } from '@/listings/openMenu';
import type { LongListControls } from '@/platform/longList/types';

import { MerchantStrip } from './MerchantStrip';
import { SteadyRow } from './SteadyRow';
import { useSectionData } from './useSections';

/**
 * Names the band in analytics and as the source of an opened menu. The heading on the screen has
 * its own words.
 */
const NAME = 'Similar to Recently viewed';

interface Props {
  /** The restaurant under whose card they stand. */
  viewed: ListingMerchant;
  /** Of its row. */
  position: number;
  orderType: OrderingType;
  list: RefObject<LongListControls | null>;
}

/** Restaurants like the one that was opened last, under its card. */
export function SimilarMerchants(props: Props) {
  const { similar } = useSectionData();
  // Each card compares its own id: when the list is for restaurant 5, the row of restaurant 5 gets
  // it and the row of 7 gets undefined.
  const merchants = similar?.to === props.viewed.id ? similar.merchants : undefined;
  // A row that is scrolled back to has them at once.
  const [wasThere] = useState(merchants !== undefined);
  // They stay until they can go without moving what is in view.
  const [last, setLast] = useState(merchants);
  // The check is by identity, so a new list is stored once and the redraw that follows stops
  // there. When the list goes away, undefined is not stored and the old one stays for the closing
  // band.
  if (merchants && merchants !== last) setLast(merchants);
  // SteadyRow is mounted only once there has been a list. If that came after the first draw,
  // wasThere is false and the band starts closed, although it is wanted.
  if (!last) return null;
  return (
    <SteadyRow
      mayComeUnseen
      startsOpen={wasThere}
      isWanted={merchants !== undefined}
      position={props.position + 1}
      list={props.list}
    >
      <Band {...props} merchants={last} />
    </SteadyRow>
  );
}

function Band({
  viewed,
  position,
  orderType,
  merchants,
}: Props & { merchants: ListingMerchant[] }) {
  const navigation = useNavigation();

  // An effect event reads the latest position and restaurant without making them reasons to report
  // again.
  const reportShown = useEffectEvent(() =>
    combinedEvents('listing_page_component_shown', {
      Component_name: NAME,
      Page: 'Listing page',
      Position: position + 1,
      Merchant_ID: viewed.id,
      Chain_ID: viewed.chain_id,
    }),
  );
  // SteadyRow mounts the band only when it has room, so the first report waits for that. Later
  // ones follow a new list, not a mere change of position.
  useEffect(() => void reportShown(), [merchants]);

  // Places are reported from 1, so index 0 becomes place 1. Both events are sent before the menu
  // opens.
  const open = (merchant: ListingMerchant, index: number) => {
    const place = index + 1;
    const page = 'Listing Page';
    listComponentPerformanceEvents('listing_page_component_clicked', NAME, page, merchant, place);
    merchantPerformanceEvents('restaurant_card_clicked', NAME, merchant, place);
    openMenu(navigation, { merchantId: merchant.id, orderType, source: NAME });
  };

  return (
    <View style={styles.band}>
      <View style={styles.header}>
        <Image source={imageRegistry.seeIcon} style={styles.icon} contentFit="contain" />
        <Text accessibilityRole="header" numberOfLines={1} style={styles.heading}>
          Because you viewed <Text style={styles.name}>{viewed.name}</Text>
        </Text>
      </View>
      <MerchantStrip
        merchants={merchants}
        orderType={orderType}
        listName="Recommend list"
        onPress={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: fontRatio(16), backgroundColor: colorPalette.accent },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: fontRatio(12),
  },
  icon: { width: 22, height: 22 },
  heading: { flex: 1, ...textStyles.body },
  name: { fontFamily: fontFamilies.secondaryBold },
});
