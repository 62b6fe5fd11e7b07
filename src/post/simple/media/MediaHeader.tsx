import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackArrow } from '@/ui/buttons/BackArrow';

import { PostOptions } from './PostOptions';
import { RestaurantRow } from './RestaurantRow';

interface Props {
  post: FeedPost;
  /** Of the photo or video in view, from 0. */
  index: number;
  count: number;
  /** From 1 to 0 as the comments come up and leave less of it to the photo. */
  room: Animated.AnimatedInterpolation<number>;
  isSelfPost: boolean;
  onEdit: () => void;
  onDelete: () => void;
}

/** The way back, the place among the photos, and the restaurants that the post names. */
export function MediaHeader({ post, index, count, room, isSelfPost, onEdit, onDelete }: Props) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + fontRatio(6) }]}>
      <LinearGradient
        colors={['#000000d9', '#00000080', 'transparent']}
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.bar}>
        <BackArrow size={fontRatio(26)} box={44} isWhite onPress={() => navigation.goBack()} />
        <Text style={styles.counter}>{`${index + 1}/${count}`}</Text>
        {isSelfPost ? (
          <PostOptions onEdit={onEdit} onDelete={onDelete} />
        ) : (
          <View style={styles.blank} />
        )}
      </View>
      <Animated.View style={{ opacity: room }}>
        <RestaurantRow post={post} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: fontRatio(6), paddingBottom: fontRatio(28), pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: percentOfWidth(2),
    pointerEvents: 'box-none',
  },
  /** As wide as the arrow's square, to keep the count in the middle. */
  blank: { width: 44 },
  counter: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(14),
    lineHeight: fontRatio(20),
    color: colorPalette.pureWhite,
  },
});
