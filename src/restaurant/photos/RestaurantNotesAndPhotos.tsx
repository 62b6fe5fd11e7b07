/*
 * Shows a card with the rating, comment and photos of one visit, followed by the lists from
 * ListsWith. Comment and photos each bring their own dashed line and are left out when empty,
 * while the question with its rating frame and ListsWith are rendered regardless. Pressing a photo
 * opens the full screen viewer, and the play button of a video goes to the player instead.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { storedFiles } from '@/compose/postMedia';
import type { AppNavigation } from '@/core/navigation/screens';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { SeeMoreLessText } from '@/core/text/SeeMoreLessText';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { RATING_OPTIONS } from '@/ui/rating/ratings';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { RestaurantTrack } from '../types';
import { ListsWith } from './ListsWith';
import { PhotoTile } from './PhotoTile';

interface Props {
  /**
   * Its media has to be an array, though it may be empty: the length is read without a check. Its
   * restaurant may be undefined.
   */
  trackDetails: RestaurantTrack;
  name: string;
  restaurantId: Id;
}

/** What somebody noted when they told of their visit. Only they see it. */
export function RestaurantNotesAndPhotos({ trackDetails, name, restaurantId }: Props) {
  const navigation = useNavigation<AppNavigation>();
  // The empty default lets a visit without restaurant details through: rating and comment are then
  // undefined, and the card shows neither a face nor a comment.
  const { restaurant: { rating, comment } = {}, media } = trackDetails;
  // No match leaves option undefined. The small frame then stays in the row, but empty, and the
  // label beside it is omitted.
  const option = RATING_OPTIONS.find(({ key }) => key === rating);

  // The files are converted by storedFiles at the press, not on each render. Pushing puts a new
  // viewer on top of the current screen, so going back returns here.
  const openViewer = () =>
    navigation.dispatch(
      StackActions.push('FullScreenMediaViewer', {
        mediaFiles: storedFiles(media),
        initialIndex: 0,
      }),
    );

  // Two details below are easy to lose. The double negation turns an empty comment into false, as
  // React Native takes strings only inside a Text. And the comment is also the key of
  // SeeMoreLessText, so an edited comment mounts it anew instead of inheriting the state of the
  // old text. The photo row scrolls from the third photo on; one or two stay fixed.
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        My notes and photos
      </Text>
      <View style={styles.card}>
        <View style={styles.row}>
          <Text style={[styles.title, styles.fill]}>How was {name} ?</Text>
          <View style={styles.frame}>
            {option && <SmallPicture source={option.imageSelected} style={styles.face} />}
          </View>
          {option && <Text style={styles.verdict}>{option.label}</Text>}
        </View>
        {!!comment && (
          <>
            <DashBorder />
            <View style={styles.block}>
              <Text style={styles.title}>{strings.lblThingsToRemember}</Text>
              <SeeMoreLessText
                key={comment}
                lines={3}
                ground={colorPalette.newLightYellow}
                style={textStyles.body}
              >
                {comment}
              </SeeMoreLessText>
            </View>
          </>
        )}
        {media.length > 0 && (
          <>
            <DashBorder />
            <View style={styles.block}>
              <Text style={styles.title}>Added Photos</Text>
              <ScrollView
                horizontal
                scrollEnabled={media.length > 2}
                showsHorizontalScrollIndicator={false}
                contentContainerStyle={styles.photos}
              >
                {media.map((file, index) => (
                  <PhotoTile
                    key={index}
                    media={file}
                    size={percentOfWidth(20)}
                    onPress={openViewer}
                    onPlay={() => navigation.navigate('VideoPlayer', { videoURL: file.media_url })}
                  />
                ))}
              </ScrollView>
            </View>
          </>
        )}
        <ListsWith restaurantId={restaurantId} />
      </View>
    </View>
  );
}

/**
 * The yellow of card is also passed to SeeMoreLessText as its ground, so the two have to be
 * changed together. The tiles bring their own size through a prop, which is why photos only sets
 * the gap.
 */
const styles = StyleSheet.create({
  section: { gap: percentOfWidth(3) },
  heading: { ...textStyles.cardTitle, marginHorizontal: percentOfWidth(5) },
  card: {
    gap: percentOfWidth(3),
    marginHorizontal: percentOfWidth(5),
    padding: percentOfWidth(3),
    borderRadius: percentOfWidth(2),
    backgroundColor: colorPalette.newLightYellow,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  fill: { flex: 1 },
  title: textStyles.label,
  frame: {
    padding: fontRatio(4),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.accent,
  },
  face: { width: fontRatio(10), height: fontRatio(10) },
  verdict: { ...textStyles.strongBody, color: colorPalette.slate },
  block: { gap: fontRatio(10) },
  photos: { gap: percentOfWidth(2) },
});
