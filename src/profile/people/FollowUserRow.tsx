/*
 * Shows one person with picture and names, and a button that follows or unfollows them. The row is
 * memoized, so callers should pass handlers that stay the same between renders. Whether the person
 * is followed isn't taken from `item` but from `useFollowButton`, by id. The caller hears of a
 * change only after it has gone through.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useIsViewer } from '@/core/session/viewer';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { useFollowButton } from '@/feed/follow/useFollowButton';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import type { FollowUser } from '../types';

interface Props {
  item: FollowUser;
  /** The backend has it: from now on the person is followed, or isn't any more. */
  onFollowChange: (person: FollowUser, isFollowed: boolean) => void;
  /** Left out, only the button can be pressed. */
  onProfileClick?: (person: FollowUser) => void;
}

/** A person with a button to follow them, in every list of people. */
export const FollowUserRow = memo(function FollowUserRow({
  item,
  onFollowChange,
  onProfileClick,
}: Props) {
  // Nobody can follow themselves, so the viewer's own row has no button.
  const isSelf = useIsViewer(item.id);
  // Falls back to the username, then to an empty text, since the picture and the button's label
  // both need a string.
  const name = item.display_name || item.username || '';
  return (
    <View style={styles.row}>
      <Press
        disabled={!onProfileClick}
        onPress={() => onProfileClick?.(item)}
        style={styles.person}
      >
        <UserProfileImage name={name} url={item.image_url} size={FACE} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={textStyles.strongBody}>
            {name}
          </Text>
          {!!item.username && (
            <Text numberOfLines={1} style={textStyles.detail}>
              @{item.username}
            </Text>
          )}
        </View>
      </Press>
      {!isSelf && <FollowButton item={item} name={name} onFollowChange={onFollowChange} />}
    </View>
  );
});

/**
 * A component of its own, so that its hook runs only for rows that have a button.
 */
function FollowButton({
  item,
  name,
  onFollowChange,
}: Pick<Props, 'item' | 'onFollowChange'> & { name: string }) {
  const { isFollowed, isSending, press } = useFollowButton(item.id);
  const label = isFollowed ? strings.lblFollowing : strings.lblFollow;
  const toggle = async () => {
    // `isFollowed` is still the value from the render in which the button was pressed, even after
    // the wait, so its opposite is the new state: pressed at `false`, the caller hears `true`. If
    // `press` gives something falsy, the caller hears nothing.
    if (await press()) onFollowChange(item, !isFollowed);
  };
  // Disabled while sending, so a second press can't start before the first is answered.
  return (
    <Press
      accessibilityLabel={`${label} ${name}`}
      aria-busy={isSending}
      disabled={isSending}
      hitSlop={8}
      onPress={() => void toggle()}
      style={[styles.button, isFollowed && styles.followed, isSending && styles.faint]}
    >
      <Text style={[styles.label, isFollowed && styles.followedLabel]}>{label}</Text>
    </Press>
  );
}

const FACE = fontRatio(36);

/**
 * The button may be only 30 high, but its `hitSlop` of 8 adds to both ends, which makes 46 to
 * touch. `followed` changes just the fill; the border keeps its colour, so the white button still
 * has an outline.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(10) },
  person: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    minHeight: 44,
  },
  names: { flex: 1 },
  button: {
    width: fontRatio(84),
    height: Math.max(30, fontRatio(28)),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.eggPlant,
  },
  followed: { backgroundColor: colorPalette.pureWhite },
  faint: { opacity: 0.6 },
  label: { ...textStyles.link, color: colorPalette.pureWhite },
  followedLabel: { color: colorPalette.eggPlant },
});
