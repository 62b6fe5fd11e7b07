/*
 * Lays out the questions about a visit, in two steps. At first there is only the restaurant and
 * the choice of a rating; once a rating is set, a note, photos, the choice of a list and the save
 * button appear together. The component keeps no state: each value and setter comes from the form
 * that the popup owns, and saving is handed back to it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Heading } from '@/ui/frame/Heading';
import { screenStyles } from '@/ui/frame/screenStyles';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { MediaUploadSection } from '@/ui/media/MediaUploadSection';
import { RatingSelector } from '@/ui/rating/RatingSelector';

import type { TrackableRestaurant } from '../types';
import { Header } from './Header';
import { SelectComponent } from './SelectComponent';
import type { useAddRestaurantPopup } from './useAddRestaurantPopup';

interface Props {
  merchant: TrackableRestaurant;
  /**
   * Typed by what the hook returns, so that a change there shows up here when types are checked.
   * The hook runs in the popup, which is why the entries don't depend on this component staying
   * mounted.
   */
  form: ReturnType<typeof useAddRestaurantPopup>;
}

/**
 * One element is enough for all the dividers, as it takes no props from the form and holds no
 * state.
 */
const rule = <View style={screenStyles.divider} />;

/** How it was. Everything else is asked once that is known. */
export function TrackForm({ merchant, form }: Props) {
  // Decides on both the footer and the further questions, so there is no way to save before a
  // rating is chosen. If the rating were taken back to undefined, both would go again, but note
  // and photos would remain in the form.
  const isRated = form.ratingId !== undefined;
  // A restaurant with a place_id gets no list row, and the divider above that row is left out with
  // it.
  return (
    <KeyboardAvoidingView
      stickyFooter={
        isRated ? (
          <View style={styles.footer}>
            <PrimaryButton label={strings.btnSave.toUpperCase()} onPress={form.submit} />
          </View>
        ) : undefined
      }
    >
      <Header merchant={merchant} ratingId={form.ratingId} />
      {rule}
      <View style={screenStyles.spaceHorizontal}>
        <RatingSelector
          merchantName={merchant.name}
          ratingId={form.ratingId}
          onChange={form.setRatingId}
        />
      </View>
      {isRated && (
        <>
          {rule}
          <View style={screenStyles.spaceHorizontal}>
            <Heading heading={strings.lblThingsToRemember} />
            <CustomInput
              multiline
              accessibilityLabel={strings.lblThingsToRemember}
              placeholder={strings.addRestaurantPlaceholder}
              value={form.content}
              onChangeText={form.setContent}
              fontSize={fontRatio(12)}
              style={styles.note}
            />
          </View>
          {rule}
          <View style={screenStyles.spaceHorizontal}>
            <Heading heading={strings.lblAddPhotos} />
          </View>
          <MediaUploadSection mediaFiles={form.mediaFiles} setMediaFiles={form.setMediaFiles} />
          {/* Lists hold restaurants, which a place of the map service isn't yet. */}
          {!merchant.place_id && (
            <>
              {rule}
              <View style={styles.list}>
                <Text style={styles.listLabel}>{strings.addToList}</Text>
                <SelectComponent label={strings.select} merchant={merchant} />
              </View>
            </>
          )}
        </>
      )}
    </KeyboardAvoidingView>
  );
}

/**
 * The note's height is 18 * 5 + 16 = 106 before scaling: 90 for five lines and 16 to spare. The 18
 * is also its line height, so the two have to change together. Aligning to the top matters on
 * Android, where text in a tall input would otherwise start in the middle.
 */
const styles = StyleSheet.create({
  note: {
    // Five lines.
    height: fontRatio(18 * 5 + 16),
    marginTop: fontRatio(12),
    lineHeight: fontRatio(18),
    letterSpacing: 0,
    textAlignVertical: 'top',
  },
  list: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: percentOfWidth(4),
    paddingHorizontal: percentOfWidth(5),
  },
  /** A long name gives way beside it. */
  listLabel: { ...textStyles.cardTitle, flexShrink: 0 },
  footer: {
    alignItems: 'center',
    paddingTop: percentOfWidth(2),
    // Of the button's shadow.
    paddingBottom: percentOfWidth(1),
    backgroundColor: colorPalette.pureWhite,
  },
});
