/*
 * Shows one day at a time with arrows to its neighbours, and below it the day's times as radio
 * buttons. All state comes in through picker, and choices and page turns go out through callbacks,
 * so the owner must pass a new picker for anything to change. The area under the pager shows a
 * failure with a retry, a spinner, a note that there are no times, or the times. The pager's title
 * is also handed to useAnnounced.
 */
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { useReconnection } from '@/platform/reachability/useReconnection';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { ringAroundFace } from '@/ui/buttons/ringAroundFace';
import { useAnnounced } from '@/ui/frame/useAnnounced';

/**
 * The fields combine: no day while isLoading is a first load, a day without slots waits for its
 * times, and a day with an empty list has none. When retry is present it hides the spinner.
 */
export interface SlotPickerState {
  isLoading: boolean;
  /** The day in front. Its slots are missing while they are on their way. */
  day?: { id: string; title: string; slots?: readonly { id: string; title: string }[] };
  /** Stands in for the day when there is none, and for its slots. */
  noSlots: string;
  /** The chosen one. */
  slotId?: string;
  /** Missing where there is no such day. */
  toPreviousDay?: () => void;
  toNextDay?: () => void;
  /** There when the days or the times could not be fetched. */
  retry?: () => void;
}

interface Props {
  picker: SlotPickerState;
  onChoose: (slotId: string) => void;
  /** Room for the times; more of them scroll. */
  height: number;
}

/** Leafs through the days and lists the times of each. */
export function SlotPicker({ picker, onChoose, height }: Props) {
  const { isLoading, day, noSlots, slotId, toPreviousDay, toNextDay, retry } = picker;
  // Does nothing unless retry is there, so coming back online repeats only a fetch that failed.
  useReconnection(() => retry?.());
  // While loading or after a failure there is no day to name, and the title is false, which React
  // draws as nothing. noSlots takes the title's place only once it is certain that there is no
  // day.
  const title = day ? day.title : !isLoading && !retry && noSlots;
  useAnnounced(title || null);
  // A missing list means the times are still coming, whereas an empty one is an answer. So slots:
  // [] shows noSlots and no spinner.
  const isWaiting = !retry && (isLoading || (day && !day.slots));
  // With no day, no loading and no failure the lower area gives up its fixed height, as the title
  // already says noSlots. The list is keyed by the day, so another day gets a fresh ScrollView
  // that starts at the top instead of keeping the old scroll position.
  return (
    <>
      <View style={styles.pager}>
        <Arrow label="Previous day" onPress={toPreviousDay} isMirrored />
        <Text numberOfLines={1} style={styles.day}>
          {title}
        </Text>
        <Arrow label="Next day" onPress={toNextDay} />
      </View>
      {/* As high from the start as it will be, so that the button below doesn't jump. */}
      <View style={isLoading || day || retry ? { flexShrink: 1, height } : undefined}>
        {retry && (
          <View style={styles.failure}>
            <Text style={textStyles.detail}>{strings.lblSomethingWent}</Text>
            <Press hitSlop={16} onPress={retry}>
              <Text style={textStyles.link}>{strings.lblRefresh.toUpperCase()}</Text>
            </Press>
          </View>
        )}
        {isWaiting && <ActivityIndicator color={colorPalette.eggPlant} style={styles.spinner} />}
        {day?.slots?.length === 0 && <Text style={styles.none}>{noSlots}</Text>}
        {!!day?.slots?.length && (
          <ScrollView
            key={day.id}
            accessibilityRole="radiogroup"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.slots}
          >
            {day.slots.map(({ id, title }) => (
              <Press
                {...ringAroundFace}
                key={id}
                accessibilityRole="radio"
                aria-checked={id === slotId}
                onPress={() => onChoose(id)}
                style={styles.touch}
              >
                <View style={[styles.slot, id === slotId && styles.chosen]}>
                  <Text style={[styles.title, id === slotId && styles.chosenTitle]}>{title}</Text>
                </View>
              </Press>
            ))}
          </ScrollView>
        )}
      </View>
    </>
  );
}

interface ArrowProps {
  label: string;
  onPress?: () => void;
  isMirrored?: boolean;
}

/**
 * Without a handler an empty view as wide as the button's box, 44, takes its place. The title
 * between the arrows therefore stays centred on the first and last day. The left arrow is the
 * right one's picture, mirrored.
 */
function Arrow({ label, onPress, isMirrored = false }: ArrowProps) {
  if (!onPress) return <View style={styles.noArrow} />;
  return (
    <IconButton
      label={label}
      icon={imageRegistry.rightArrowBlack}
      size={fontRatio(16)}
      box={44}
      onPress={onPress}
      style={isMirrored && styles.mirrored}
    />
  );
}

/**
 * Each time can be touched over a height of 48 though its pill is 38 high. Two touch areas of 49%
 * fit in a row, and space-between leaves the remaining 2% as the gap.
 */
const styles = StyleSheet.create({
  pager: { minHeight: 48, flexDirection: 'row', alignItems: 'center' },
  noArrow: { width: 44 },
  mirrored: { transform: [{ scaleX: -1 }] },
  day: {
    flex: 1,
    textAlign: 'center',
    ...textStyles.strongBody,
  },
  spinner: { marginTop: percentOfHeight(6) },
  failure: { marginTop: percentOfHeight(6), alignItems: 'center', gap: fontRatio(16) },
  none: { marginTop: percentOfHeight(6), textAlign: 'center', ...textStyles.detail },
  slots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  touch: { width: '49%', height: 48, justifyContent: 'center' },
  slot: {
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: 19,
  },
  chosen: { backgroundColor: colorPalette.black },
  title: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(17),
    color: colorPalette.black,
  },
  chosenTitle: { color: colorPalette.white },
});
