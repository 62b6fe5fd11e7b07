/*
 * Fills a bottom popup with an outlet's name and cuisines and with three sections: address, phone
 * numbers and opening hours. `Section` gives each of them the same head of icon and title above
 * its own content. The data is only read; a tap on a number goes to `callNumber`, and closing is
 * left to the parent.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { callNumber } from '@/restaurant/callNumber';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { DashBorder } from '@/ui/widgets/DashBorder';

/** Where an outlet is, how to reach it and when it is open. */
export function Address({
  restaurantInfo,
  onClose,
}: {
  restaurantInfo: MerchantDetail;
  onClose: () => void;
}) {
  // A hook, so it has to stay at the top of the component, outside any condition.
  usePopupShown('Restaurant info - popup', 'Restaurant Details Screen');

  // Numbers and opening hours serve as their own React keys, so neither list may hold the same
  // text twice. `callNumber` shows its own message when a call can't be made, so its promise is
  // dropped here.
  return (
    <BottomPopup onClose={onClose}>
      <Text accessibilityRole="header" style={textStyles.pageTitle}>
        {restaurantInfo.name}
      </Text>
      <Text style={[textStyles.detail, styles.cuisines]}>
        {restaurantInfo.cuisines?.join(', ')}
      </Text>
      <DashBorder />
      <Section title={strings.lblAddress} icon={imageRegistry.otherAddress}>
        <Text style={textStyles.detail}>{restaurantInfo.outlet_address}</Text>
      </Section>
      <DashBorder />
      <Section title={strings.lblContact} icon={imageRegistry.rest_mobile}>
        <View style={styles.numbers}>
          {restaurantInfo.outlet_number?.map((number) => (
            <Text
              key={number}
              accessibilityRole="link"
              style={[textStyles.link, styles.number]}
              onPress={() => void callNumber(number)}
            >
              {number}
            </Text>
          ))}
        </View>
      </Section>
      <DashBorder />
      <Section title={strings.lblOperationalHours} icon={imageRegistry.cartClock}>
        {restaurantInfo.operational_hours?.map((line) => (
          <Text key={line} style={textStyles.detail}>
            {line}
          </Text>
        ))}
      </Section>
    </BottomPopup>
  );
}

/**
 * Draws its head even when the content is empty, as when an outlet has no numbers. Children are
 * stacked with a gap between them: that suits the opening hours, while the numbers need a View of
 * their own to stand side by side.
 */
const Section = ({
  title,
  icon,
  children,
}: {
  title: string;
  /**
   * The result of a `require`, so a picture bundled with the app and not an address.
   */
  icon: ImageRequireSource;
  children: ReactNode;
}) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <Image source={icon} contentFit="contain" style={styles.icon} />
      <Text style={textStyles.cardTitle}>{title}</Text>
    </View>
    {children}
  </View>
);

const ICON = percentOfHeight(2.8);

/**
 * Each number reaches 13 beyond its text above and below, and the margin takes 9 of that back. In
 * the layout it is thus only 13 - 9 = 4 larger on either side.
 */
const styles = StyleSheet.create({
  cuisines: { marginVertical: percentOfHeight(1.2) },
  section: { gap: fontRatio(6), paddingVertical: percentOfHeight(2) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(2) },
  icon: { width: ICON, height: ICON },
  numbers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: percentOfWidth(5) },
  // High enough for a finger, without room of its own.
  number: { paddingVertical: 13, marginVertical: -9 },
});
