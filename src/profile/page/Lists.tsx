/*
 * Draws three rows that lead to a person's lists, each with its count. A table describes the rows,
 * and one loop turns it into buttons that report the press and then navigate. Whether the profile
 * is the viewer's own changes the titles, the report and what a press on an empty list does.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import type { Profile } from '../types';

interface Props {
  isSelfProfile?: boolean;
  userId: Id;
  /** For reports about others' profiles. */
  userName?: string;
  data: Profile;
}

/**
 * `as const` keeps the routes, icons and events as literal types, which lets the compiler check
 * them where they are used to navigate, to look up pictures and to report.
 */
const rows = [
  {
    route: 'BeenTo',
    icon: 'tickCircle',
    own: 'My been-to list',
    others: 'Been To',
    event: 'been_to_list_viewed',
    counts: ({ profile }: Profile) => profile?.been_to,
  },
  {
    route: 'Wishlist',
    icon: 'imgSaveRestaurant',
    own: 'My Wishlist',
    others: 'Wishlist',
    event: 'wishlist_viewed',
    counts: ({ profile }: Profile) => profile?.wishlist,
  },
  {
    route: 'CuratedList',
    icon: 'imgFeatureIn',
    own: 'Curated list',
    others: 'Curated list',
    event: 'curated_list_viewed',
    // Curated lists have a total but no number in common, so the "(… common)" part never shows for
    // this row.
    counts: ({ profile }: Profile) => ({ count: profile?.total_lists ?? 0, common: undefined }),
  },
] as const;

/** The ways to the places where somebody has been or wants to go, and to the lists that they made. */
export function Lists({ isSelfProfile = false, userId, userName, data }: Props) {
  const navigation = useNavigation<AppNavigation>();
  // Name and id go into the report for other people's profiles alone; on one's own,
  // `Personal_list: true` is all that this adds.
  const eventPayload = {
    Personal_list: isSelfProfile,
    ...(!isSelfProfile && { Profile_Viewed_Name: userName, Profile_Viewed_Id: userId }),
  };

  return rows.map(({ route, icon, own, others, event, counts }) => {
    // A profile without details yields undefined here, and the fallbacks turn that into a count of
    // 0 with nothing in common.
    const { count = 0, common } = counts(data) ?? {};
    const open = () => {
      // Reported before the check below, so a press on somebody's empty list still counts although
      // no page opens.
      void combinedEvents(event, { ...eventPayload, number_of_restaurants: count });
      // One's own lists open even when they are empty.
      if (!isSelfProfile && count === 0) return;
      const params = { isSelfProfile, userId };
      // The curated lists' page is the one that also receives the report's data as a parameter.
      // Comparing the route also tells the compiler which parameters belong to it.
      if (route === 'CuratedList') navigation.navigate(route, { ...params, eventPayload });
      else navigation.navigate(route, params);
    };
    return (
      <Press key={route} onPress={open} style={styles.row}>
        <SmallPicture source={imageRegistry[icon]} style={styles.icon} />
        <Text numberOfLines={1} style={styles.title}>
          {isSelfProfile ? own : others}
          {!isSelfProfile && common !== undefined && (
            <Text style={styles.common}>{` (${common} common)`}</Text>
          )}
        </Text>
        <Text style={styles.count}>{count}</Text>
        <SmallPicture source={imageRegistry.imgArrow} style={styles.arrow} />
      </Press>
    );
  });
}

/**
 * The row height is held between 36 and 44: a computed share of 30 becomes 36, 40 stays as it is,
 * and 50 becomes 44.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    // Low windows keep some room for the posts below.
    height: Math.min(44, Math.max(36, percentOfHeight(5.2))),
    marginHorizontal: percentOfWidth(5),
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.antiWhite,
  },
  icon: { width: fontRatio(18), height: fontRatio(18) },
  title: { ...textStyles.strongBody, flex: 1, fontSize: fontRatio(13) },
  common: textStyles.detail,
  count: textStyles.label,
  arrow: { width: fontRatio(12), height: fontRatio(12) },
});
