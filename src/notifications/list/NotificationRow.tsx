/*
 * Draws one notification as a pressable row: a picture, the title, up to two lines of text and the
 * time. It keeps no state and leaves the press to its parent. Whether the item is read decides
 * both the ground of the row and the label that a screen reader speaks.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { formatDate } from '@/core/util/dates';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import type { NotificationHistoryItem } from '../types';

interface Props {
  item: NotificationHistoryItem;
  onPress: () => void;
}

/** What somebody has done, and when. */
export function NotificationRow({ item, onPress }: Props) {
  // The data may be missing, hence the optional access below. An empty display name counts as
  // missing too, so the picture then gets the title as its name, and an empty body draws no text
  // line at all.
  const { title, created_at: date, is_read: isRead, notification_data: about } = item;
  return (
    <Press style={[styles.row, !isRead && styles.unread]} onPress={onPress}>
      <UserProfileImage
        name={about?.display_name || title}
        url={about?.image_url}
        size={percentOfWidth(8)}
      />
      <View style={styles.texts}>
        <Text
          // The ground alone tells it to those who see.
          accessibilityLabel={isRead ? undefined : `Unread: ${title}`}
          style={textStyles.label}
        >
          {title}
        </Text>
        {!!about?.notifiable_body && (
          <Text numberOfLines={2} style={textStyles.body}>
            {/* An empty line would be the second of them. */}
            {about.notifiable_body.replace(/\s+/g, ' ')}
          </Text>
        )}
        <Text style={textStyles.detail}>
          {formatDate({ date, outputFormat: 'h:mm A • D MMM' })}
        </Text>
      </View>
    </Press>
  );
}

/**
 * In the style list of the row, `unread` comes after `row`, so its ground replaces the white one;
 * in the other order unread rows would look like read ones.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: fontRatio(12),
    paddingVertical: fontRatio(12),
    paddingHorizontal: percentOfWidth(5),
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.borderSilver,
    backgroundColor: colorPalette.pureWhite,
  },
  unread: { backgroundColor: colorPalette.accent },
  texts: { flex: 1, gap: fontRatio(3) },
});
