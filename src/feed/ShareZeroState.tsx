/*
 * Draws one of two invitations to share, or nothing: a bubble that slides in from the right, or a
 * picture with words and a button that rises from below. The viewer's own posts get the bubble
 * whenever `tooltip` is set, those of others only while `shareNudge` still wants it. That is asked
 * at once for the first render and again through the count made after mounting. `Entering` moves
 * and fades in either of them.
 */
import { Image } from 'expo-image';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { useMoveTo } from '@/ui/frame/useMoveTo';
import { DialogueWithShadow } from '@/ui/widgets/DialogueWithShadow';

import { countNudge, isNudgeWanted } from './shareNudge';

interface Props {
  /** What is shared, as a button names it: "LIST", "POST". */
  type: string;
  /** A bubble under the social bar. On posts of others it is seen a few times only. */
  tooltip?: boolean;
  /** The viewer wrote it. */
  isSelf: boolean;
  /** A picture and a button, where nobody has said anything yet. */
  isCTA?: boolean;
  /** The button asks for a recommendation instead. */
  mentionCTA?: boolean;
  onPress?: () => void;
}

/** Invites people to get a conversation going. */
export function ShareZeroState({ type, tooltip, isSelf, isCTA, mentionCTA, onPress }: Props) {
  // The function itself is passed, so React calls it for the first render only. It may have no
  // answer yet; the bubble on a post of somebody else then waits for `countNudge`.
  const [isWanted, setIsWanted] = useState(isNudgeWanted);
  useEffect(() => {
    // What was known at first wins over the later answer, so a bubble in sight isn't taken away by
    // its own count. If counting fails, the state stays as it was.
    countNudge().then(
      (answer) => setIsWanted((known) => known ?? answer),
      () => {},
    );
  }, []);

  // Sentences say "post" where the label of the button says "SHARE POST".
  const name = type.toLowerCase();
  // The bubble goes before the other invitation. If it isn't wanted, `isCTA` still decides whether
  // that one shows.
  if (tooltip && (isSelf || isWanted)) {
    return (
      <Entering from={{ x: percentOfWidth(100), y: 0 }}>
        <View style={styles.band}>
          <DialogueWithShadow withoutShadow shadowProps={{ shadowColor: colorPalette.silver }}>
            <Text style={styles.words}>
              Share this {name} with friends to get the conversation going! 📣
            </Text>
          </DialogueWithShadow>
        </View>
      </Entering>
    );
  }
  if (!isCTA) return null;
  return (
    <Entering from={{ x: 0, y: fontRatio(40) }}>
      <View style={styles.invitation}>
        <Image
          source={mentionCTA ? imageRegistry.mention : imageRegistry.imgSend}
          style={styles.picture}
          contentFit="contain"
        />
        <Text accessibilityRole="header" style={styles.title}>
          {mentionCTA ? 'Know the perfect spot?' : 'It looks lonely out here!'}
        </Text>
        <Text style={styles.words}>
          {mentionCTA
            ? 'Share your go-to restaurants with the community!'
            : `Share this ${name} with your friends to get the conversation going.`}
        </Text>
        <View style={styles.button}>
          <PrimaryButton
            noDebounce
            label={mentionCTA ? 'ADD YOUR RECOMMENDATION' : `SHARE ${type}`}
            onPress={onPress}
          />
        </View>
      </View>
    </Entering>
  );
}

const ENTER_MS = 300;

function Entering({ from, children }: { from: { x: number; y: number }; children: ReactNode }) {
  // A single value drives the fade and both shifts, so they begin and end together.
  const progress = useMoveTo(1, { from: 0, duration: ENTER_MS });
  // Turns the progress into what is left of the way: from a distance of 40, half the progress
  // leaves 20 and the end leaves 0. A distance of 0 stays 0, so each use above moves along one
  // axis only.
  const towardsRest = (distance: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const transform = [{ translateX: towardsRest(from.x) }, { translateY: towardsRest(from.y) }];
  return <Animated.View style={{ opacity: progress, transform }}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  band: {
    paddingTop: fontRatio(16),
    paddingBottom: fontRatio(10),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.antiWhite,
  },
  invitation: { alignItems: 'center', padding: percentOfWidth(5) },
  picture: { width: fontRatio(72), height: fontRatio(72), marginBottom: fontRatio(12) },
  title: { ...textStyles.heading, textAlign: 'center' },
  words: { ...textStyles.strongBody, textAlign: 'center' },
  button: { marginTop: fontRatio(20) },
});
