import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { IconButton } from '@/ui/buttons/IconButton';
import { TurnedScroll } from '@/ui/frame/TurnedScroll';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { CLOSE, popupStyles } from './popupStyles';

interface Props {
  heading?: string;
  /** What the card is about, under its heading. */
  subtitle?: string;
  /** Without it there is no close button. */
  onClose?: () => void;
  /** It holds a list that scrolls: on a turned phone that alone does, and gives way to what stands around it. */
  hasList?: boolean;
  children: ReactNode;
}

/** The white card of pop-ups and sheets, with the round close button on its edge. */
export function PopupCard({ heading, subtitle, onClose, hasList = false, children }: Props) {
  const { isTurned } = useRoom();
  const scrolls = isTurned && !hasList;
  const content = (
    <>
      {!!heading && (
        <>
          <Text accessibilityRole="header" style={popupStyles.popupHeading}>
            {heading}
          </Text>
          {!!subtitle && (
            <Text numberOfLines={2} style={popupStyles.popupSubtitle}>
              {subtitle}
            </Text>
          )}
          <DashBorder />
        </>
      )}
      {children}
    </>
  );
  return (
    <>
      {onClose && (
        <IconButton
          label="Close"
          icon={imageRegistry.popupClose}
          size={CLOSE}
          box={CLOSE + 2}
          style={popupStyles.closePopupImageView}
          onPress={() => onClose()}
        />
      )}
      <View style={[popupStyles.whitebox, scrolls && styles.scrolling]}>
        {scrolls ? <TurnedScroll style={styles.scrolled}>{content}</TurnedScroll> : content}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  scrolling: { padding: 0, overflow: 'hidden' },
  scrolled: { padding: popupStyles.whitebox.padding },
});
