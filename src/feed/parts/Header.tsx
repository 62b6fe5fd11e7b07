/*
 * Draws the bar at the top of the feed, with its title, the bell and the search button. The unread
 * count feeds both the badge over the bell and the label that screen readers speak, so the two
 * agree. Each press only navigates; the search is told that it was opened from the feed.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useUnreadCount } from '@/core/session/useUnreadCount';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { Badge } from '@/ui/frame/Badge';

/** The name of the page, and the ways to the notifications and the search. */
export function Header() {
  const navigation = useNavigation<AppNavigation>();
  // With 3 unread the bell's label reads "Notifications, 3 unread"; at 0 it is just
  // "Notifications".
  const unread = useUnreadCount();
  const openNotificationScreen = () => navigation.navigate('NotificationScreen');
  const openSearchScreen = () => navigation.navigate('SearchItem', { isFrom: 'feed' });

  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" style={[textStyles.pageTitle, styles.title]}>
        Feed
      </Text>
      <Press
        accessibilityLabel={unread > 0 ? `Notifications, ${unread} unread` : 'Notifications'}
        hitSlop={HIT}
        onPress={openNotificationScreen}
      >
        <Image
          source={imageRegistry.notificationBellIco}
          style={styles.icon}
          contentFit="contain"
        />
        <Badge count={unread} style={styles.badge} />
      </Press>
      <IconButton
        label="Search"
        icon={imageRegistry.imgSearch}
        size={ICON}
        onPress={openSearchScreen}
      />
    </View>
  );
}

/**
 * Has to stand above styles, which reads it at once; Header, further up, reads it only when it
 * renders, after the whole module has run.
 */
const ICON = fontRatio(32);
/**
 * Widens the bell's touch area beyond the icon.
 */
const HIT = 6;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    paddingTop: percentOfWidth(2.5),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.pureWhite,
  },
  title: { flex: 1 },
  icon: { width: ICON, height: ICON },
  badge: { position: 'absolute', top: fontRatio(4), right: fontRatio(4) },
});
