/*
 * Offers one action on a restaurant as a button with an icon: share, map or call. The type passed
 * in selects a handler from a table that is built on each render, and an entry without the data it
 * needs is falsy, so the button disappears. Handlers that run also report an event. Sharing brings
 * its own sheet, which is rendered next to the button.
 */
import { StyleSheet, Text, type ImageRequireSource } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useShareRestaurant } from '@/sharing/useShareRestaurant';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { callNumber } from '../callNumber';
import { openLink } from '../openLink';
import { CTA_NAME, triggerCtaEvent } from '../restaurantEvents';
import type { RestaurantSocialDetails } from '../types';

/**
 * These numbers are the keys of both LABELS and the table of actions, so a new type needs an entry
 * in each.
 */
export const CTA_OPTION_TYPE = { SHARE: 3, MAP: 4, CALL: 5 } as const;

type CtaType = (typeof CTA_OPTION_TYPE)[keyof typeof CTA_OPTION_TYPE];

/**
 * Read out by screen readers, which matters most for the bare icons without a title. The Record
 * type makes a missing label a compile error.
 */
const LABELS: Record<CtaType, string> = {
  [CTA_OPTION_TYPE.SHARE]: strings.lblShareRestaurant,
  [CTA_OPTION_TYPE.MAP]: strings.lblMap,
  [CTA_OPTION_TYPE.CALL]: strings.lblCall,
};

interface Props {
  restaurant: RestaurantSocialDetails;
  ctaType: CtaType;
  image: ImageRequireSource;
  title?: string;
  /** Bare and larger, without a box. */
  onlyIcon?: boolean;
}

/** Shares a restaurant, shows the way there or calls it. It is missing where there is nothing to open. */
export function RestaurantCta({ restaurant, ctaType, image, title, onlyIcon = false }: Props) {
  const { name, merchant_id, google_maps_direction_link: way, contact_numbers } = restaurant;
  // Called for each type, even map and call, since a hook can't depend on a condition. It also has
  // to stay above the early return.
  const { share, sheet } = useShareRestaurant(name);

  // Each entry is either a handler or a falsy value. A link of "  " trims to nothing and counts as
  // missing. Both texts must be strings here, whichever type is shown, because the whole table is
  // evaluated.
  const actions = {
    [CTA_OPTION_TYPE.SHARE]:
      merchant_id &&
      (() => {
        triggerCtaEvent(CTA_NAME.SHARE_RESTAURANT);
        return share(merchant_id);
      }),
    [CTA_OPTION_TYPE.MAP]:
      way.trim() &&
      (() => {
        triggerCtaEvent(CTA_NAME.MAP_FOR_RESTAURANT);
        void openLink(way);
      }),
    [CTA_OPTION_TYPE.CALL]:
      contact_numbers.trim() &&
      (() => {
        void callNumber(contact_numbers);
        triggerCtaEvent(CTA_NAME.CALL_RESTAURANT);
      }),
  };
  const press = actions[ctaType];
  if (!press) return null;

  // The sheet goes with the share button alone; otherwise the map and call buttons in the same
  // header would each render one too.
  return (
    <>
      <Press
        accessibilityLabel={LABELS[ctaType]}
        hitSlop={onlyIcon ? 6 : undefined}
        style={[styles.button, onlyIcon ? styles.bare : styles.box]}
        onPress={press}
      >
        <SmallPicture source={image} style={onlyIcon ? styles.largeIcon : styles.icon} />
        {!!title && <Text style={styles.title}>{title.toUpperCase()}</Text>}
      </Press>
      {ctaType === CTA_OPTION_TYPE.SHARE && sheet}
    </>
  );
}

/**
 * In React Native paddingTop beats padding whatever their order, so bare has to set both to undo
 * the uneven padding of button. If fontRatio left numbers as they are, a bare icon would measure
 * 20 + 2 × 6 = 32, and its hitSlop of 6 a side would bring the touch area to 44, the least size of
 * the box.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: percentOfWidth(2),
    paddingTop: percentOfWidth(2.5),
  },
  bare: { padding: fontRatio(6), paddingTop: fontRatio(6) },
  box: {
    minWidth: fontRatio(44),
    minHeight: fontRatio(44),
    borderWidth: 0.5,
    borderColor: colorPalette.newLightGrey,
    borderRadius: percentOfWidth(1.5),
    backgroundColor: colorPalette.accent,
  },
  icon: { width: fontRatio(16), height: fontRatio(16) },
  largeIcon: { width: fontRatio(20), height: fontRatio(20) },
  title: {
    marginTop: fontRatio(8),
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(12),
    color: colorPalette.black,
  },
});
