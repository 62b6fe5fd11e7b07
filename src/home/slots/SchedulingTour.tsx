/*
 * Runs a short guided tour over the Home screen, as a dimmed layer with copies of the mode
 * buttons, a message box and, on the way, a slot picker. The measured place of the real buttons
 * opens it, and the step decides what is drawn. The box's button leads to the clock or closes the
 * tour, the copies can set a step themselves, and the panel leads from 'pick' over 'picked' to
 * 'scheduled'.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState, type RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { isEmptyObject } from '@/core/util/values';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ModalLayer } from '@/ui/popups/ModalLayer';
import { popupStyles } from '@/ui/popups/popupStyles';
import { DashBorder } from '@/ui/widgets/DashBorder';
import { SlotPicker } from '@/ui/widgets/SlotPicker';

import { PLATE_EDGE, TourCopies, type Spot } from './TourCopies';
import { tourTexts, type TourStep } from './tourSteps';
import { useFirstVisit } from './useFirstVisit';
import { useSlotPicker } from './useSlotPicker';

/**
 * Shows a new user what the mode buttons do, on copies that lie over them, and lets them schedule
 * an order on the way.
 */
export function SchedulingTour({ modes }: { modes: RefObject<View | null> }) {
  // Also says whether the tour is open: undefined means closed, and close only clears this.
  const [spot, setSpot] = useState<Spot>();
  const [step, setStep] = useState<TourStep>('delivery');
  const close = () => setSpot(undefined);
  const hasReferral = useAppSelector(
    ({ homeReducer }) => !isEmptyObject(homeReducer.referralDetail),
  );
  // It makes way for the coupon of an invitation, and for what a notification opens.
  const isFree = useIsFocused() && !hasReferral;

  // The place is measured in window coordinates, as the copies are laid out in a layer of their
  // own and not beside the buttons. If the buttons aren't mounted, nothing is measured and the
  // tour doesn't open.
  useFirstVisit(isFree, () =>
    modes.current?.measureInWindow((x, y, width, height) => setSpot({ x, y, width, height })),
  );

  // These two steps show the panel at the bottom; the others show the copies over the real
  // buttons.
  const isInPanel = step === 'pick' || step === 'picked';
  // From 'delivery' and 'pickup' the button leads to 'clock'. From any other step, such as 'clock'
  // or 'scheduled', it ends the tour.
  const next = () => (step === 'delivery' || step === 'pickup' ? setStep('clock') : close());

  // Losing focus hides the tour without clearing the spot or the step, so it comes back where it
  // was once the screen is free again.
  if (!spot || !isFree) return null;
  // The close area fills the whole layer behind the content. The box-none wrappers take no touches
  // themselves, so a tap between the boxes falls through to it.
  return (
    <ModalLayer animationType="fade" onClose={stay}>
      <View style={styles.dim}>
        <Press accessibilityLabel="Close" style={StyleSheet.absoluteFill} onPress={close} />
        {!isInPanel && (
          <View pointerEvents="box-none" style={[styles.copies, { top: spot.y - PLATE_EDGE }]}>
            <TourCopies spot={spot} step={step} goTo={setStep} />
            <Image
              source={
                step === 'clock'
                  ? imageRegistry.coachmarkCurveArrow
                  : imageRegistry.coachmarkDownArrow
              }
              style={[styles.arrow, step === 'clock' && styles.curve]}
              contentFit="contain"
            />
            <MessageBox step={step} onNext={next} />
          </View>
        )}
        {isInPanel && (
          <View pointerEvents="box-none" style={styles.bottom}>
            <MessageBox step={step} onNext={next} />
            <Image
              source={imageRegistry.coachmarkUpArrow}
              style={styles.lowArrow}
              contentFit="contain"
            />
            <SchedulePanel
              onChoose={() => setStep('picked')}
              onProceed={() => setStep('scheduled')}
            />
          </View>
        )}
      </View>
    </ModalLayer>
  );
}

const BUTTON = percentOfWidth(79);

/** The back button: the way out is a tap beside the box. */
const stay = () => undefined;

/**
 * Not every step has a button text. Without one the box only explains, and the copies or the panel
 * have to lead on.
 */
function MessageBox({ step, onNext }: { step: TourStep; onNext: () => void }) {
  const { heading, message, button } = tourTexts[step];
  return (
    <View style={styles.box}>
      <Text accessibilityRole="header" style={[popupStyles.popupHeading, styles.heading]}>
        {heading}
      </Text>
      <DashBorder />
      <Text style={styles.message}>{message}</Text>
      {button && <PrimaryButton label={button} width={BUTTON} onPress={onNext} />}
    </View>
  );
}

/**
 * The panel stays mounted from 'pick' to 'picked', because both count as in the panel, and so the
 * picker keeps its choice across that change. The button is disabled without a slot, and onProceed
 * runs only if apply gives something back; otherwise the step stays.
 */
function SchedulePanel({ onChoose, onProceed }: { onChoose: () => void; onProceed: () => void }) {
  const picker = useSlotPicker();
  return (
    <View style={[popupStyles.whitebox, styles.panel]}>
      <Text accessibilityRole="header" style={[popupStyles.popupHeading, styles.heading]}>
        {strings.lblScheduleOrder}:
      </Text>
      <DashBorder />
      <SlotPicker
        picker={picker}
        height={percentOfHeight(25)}
        onChoose={(slotId) => {
          // This runs for every choice. Choosing a second slot sets 'picked' again, which changes
          // nothing.
          onChoose();
          picker.chooseSlot(slotId);
        }}
      />
      <View style={styles.proceed}>
        <PrimaryButton
          label={strings.btnProceedWithSlot}
          disabled={!picker.slotId}
          width={BUTTON}
          onPress={() => picker.apply() && onProceed()}
        />
      </View>
    </View>
  );
}

/** What the buttons leave free at each side of their box. */
const INSET = (percentOfWidth(90) - BUTTON) / 2;

/**
 * The box has margins of 5% and is thus 90% of the width. Its border of 2 and padding of INSET - 2
 * make INSET a side, or (90 - 79) / 2 = 5.5%, which leaves 79% for the button. The panel reaches
 * the same inset by padding alone, so a change to BUTTON keeps both in line.
 */
const styles = StyleSheet.create({
  dim: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  copies: { position: 'absolute', left: 0, right: 0 },
  arrow: {
    alignSelf: 'center',
    width: percentOfWidth(20),
    height: percentOfHeight(13),
    marginVertical: percentOfHeight(1),
  },
  curve: { alignSelf: 'flex-end', width: percentOfWidth(55), marginRight: percentOfWidth(8) },
  lowArrow: {
    alignSelf: 'center',
    width: percentOfWidth(20),
    height: percentOfHeight(8),
    marginVertical: percentOfHeight(0.8),
  },
  bottom: { flex: 1, justifyContent: 'flex-end', paddingBottom: percentOfHeight(2) },
  box: {
    marginHorizontal: percentOfWidth(5),
    padding: INSET - 2,
    alignItems: 'stretch',
    borderWidth: 2,
    borderColor: colorPalette.LineYellow,
    borderRadius: percentOfWidth(5),
    backgroundColor: colorPalette.white,
  },
  heading: { fontSize: fontRatio(17), lineHeight: fontRatio(22) },
  message: {
    marginVertical: percentOfHeight(1.5),
    ...textStyles.body,
  },
  panel: { width: percentOfWidth(90), marginLeft: percentOfWidth(5), padding: INSET },
  proceed: { alignItems: 'center', paddingTop: percentOfHeight(1.5) },
});
