/*
 * Lays a page over its whole parent: title, subtitles, picture, advice with a link to support, and
 * a refresh button. The caller passes in what went wrong and how to try again, while the support
 * address comes from the store. The page needs the store and a safe area provider above it, also
 * when ScreenBoundary draws it: an error thrown here would go past that boundary to the next one
 * above.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { openAddress } from '@/platform/links/openAddress';
import { BackButton } from '@/ui/buttons/BackButton';
import { Press } from '@/ui/buttons/Press';

import { NoDataFound } from './NoDataFound';

interface Props {
  title: string;
  /** Lines under the title. */
  subtitles: readonly string[];
  /** What to do about it; it ends in the way to support. */
  text: string;
  /**
   * While true, the button takes no press and a spinner stands in for its picture and label.
   * Nothing here sets it, so the caller has to turn it on and off around its own work.
   */
  busy: boolean;
  onRefresh: () => void;
  /** Where the page that it covers has the only way back. */
  onBack?: () => void;
}

/** Covers its area when nothing works: what happened, whom to ask, and another try. */
export function TroublePage({ title, subtitles, text, busy, onRefresh, onBack }: Props) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  // `staticUrl` has to be an object by now, or this read throws. A missing `support_url` in it
  // does no harm: the press then does nothing.
  const supportUrl = useAppSelector((state) => state.cartReducer.staticUrl.support_url);

  function contactSupport() {
    if (supportUrl) void openAddress(supportUrl, ['whatsapp', 'phone', 'mail']);
  }

  // The insets go into the paddings, as the page fills its parent from edge to edge: a top inset
  // of 40 and a MARGIN of 42 put the title 82 down. Subtitles serve as their own keys, so two
  // equal lines would clash. `trim` and the explicit space leave exactly one space before the
  // link.
  return (
    <View
      style={[
        styles.page,
        {
          paddingTop: top + MARGIN,
          paddingRight: right,
          paddingBottom: bottom + MARGIN,
          paddingLeft: left,
        },
      ]}
    >
      {onBack && (
        <View style={styles.back}>
          <BackButton onPress={onBack} />
        </View>
      )}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {subtitles.map((line) => (
        <Text key={line} style={styles.subtitle}>
          {line}
        </Text>
      ))}
      <View style={styles.pictures}>
        <NoDataFound />
      </View>
      <Text style={styles.text}>
        {text.trim()}{' '}
        <Text accessibilityRole="link" style={styles.link} onPress={contactSupport}>
          {strings.lblWhatsapp}
        </Text>
      </Text>
      <Press
        accessibilityLabel={strings.lblRefresh}
        aria-busy={busy}
        disabled={busy}
        hitSlop={8}
        style={styles.button}
        onPress={onRefresh}
      >
        {busy ? (
          <ActivityIndicator size={20} color={colorPalette.white} />
        ) : (
          <>
            <Image
              source={imageRegistry.refresh}
              tintColor={colorPalette.white}
              style={styles.icon}
            />
            <Text style={styles.buttonText}>{strings.lblRefresh}</Text>
          </>
        )}
      </Press>
    </View>
  );
}

/**
 * Worked out once, when the module loads, and not anew when the window changes size. It may stand
 * below the component, which reads it no sooner than its first draw.
 */
const MARGIN = percentOfHeight(5);

/**
 * `pictures` takes the height that is left, which keeps text and button at the foot. `back` is
 * absolute, so the title stays in place with or without an arrow.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    alignItems: 'center',
    backgroundColor: colorPalette.white,
  },
  back: { position: 'absolute', top: percentOfWidth(6), left: percentOfWidth(6) },
  title: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: percentOfHeight(3),
    color: colorPalette.black,
  },
  subtitle: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: percentOfHeight(2),
    color: colorPalette.black,
  },
  pictures: { flex: 1, justifyContent: 'center' },
  text: {
    marginHorizontal: percentOfWidth(15),
    textAlign: 'center',
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: percentOfHeight(1.5),
    color: colorPalette.black,
  },
  link: { color: colorPalette.blue },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: percentOfWidth(2),
    minWidth: percentOfWidth(30),
    height: percentOfHeight(4),
    marginTop: percentOfHeight(2),
    paddingHorizontal: percentOfWidth(4),
    borderRadius: percentOfHeight(2),
    backgroundColor: colorPalette.black,
  },
  icon: { width: percentOfHeight(2), height: percentOfHeight(2) },
  buttonText: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: percentOfHeight(1.5),
    color: colorPalette.white,
  },
});
