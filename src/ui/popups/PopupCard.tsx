import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { IconButton } from '@/ui/buttons/IconButton';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { CLOSE, popupStyles } from './popupStyles';

interface Props {
  heading?: string;
  /** What the card is about, under its heading. */
  subtitle?: string;
  /** Without it there is no close button. */
  onClose?: () => void;
  children: ReactNode;
}

/** The white card of pop-ups and sheets, with the round close button on its edge. */
export function PopupCard({ heading, subtitle, onClose, children }: Props) {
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
      <View style={popupStyles.whitebox}>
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
      </View>
    </>
  );
}
