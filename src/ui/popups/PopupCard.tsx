import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { popupStyles } from './popupStyles';

interface Props {
  heading?: string;
  /** Without it there is no close button. */
  onClose?: () => void;
  children: ReactNode;
}

/** The white card of pop-ups and sheets, with the round close button on its edge. */
export function PopupCard({ heading, onClose, children }: Props) {
  return (
    <>
      {onClose && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={10}
          style={popupStyles.closePopupImageView}
          onPress={() => onClose()}
        >
          <Image source={imageRegistry.popupClose} style={popupStyles.closeImage} />
        </Pressable>
      )}
      <View style={popupStyles.whitebox}>
        {!!heading && (
          <>
            <Text accessibilityRole="header" style={popupStyles.popupHeading}>
              {heading}
            </Text>
            <DashBorder />
          </>
        )}
        {children}
      </View>
    </>
  );
}
