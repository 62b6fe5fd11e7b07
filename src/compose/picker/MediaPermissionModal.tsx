/*
 * Shows a sheet that asks for access to the photos, in one of two forms. While the system can
 * still ask, a single button starts the request. Once it no longer does, the sheet lists the steps
 * through the settings of the platform, with a button that opens them and another that goes on
 * without media. The sheet holds no state: the parent decides when it shows and which form it
 * takes, and hears of the choice through two callbacks.
 */
import type { ComponentProps } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { openSystemSettings } from '@/platform/systemSettings';
import { IconButton } from '@/ui/buttons/IconButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PrimaryButtonOutline } from '@/ui/buttons/PrimaryButtonOutline';
import { TurnedScroll } from '@/ui/frame/TurnedScroll';
import { SettingsSteps } from '@/ui/popups/SettingsSteps';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

interface Props {
  isVisible: boolean;
  /** The system no longer asks: only its settings help. */
  permissionBlocked: boolean;
  /**
   * Offered only while `permissionBlocked` is false; afterwards the button for the settings takes
   * its place.
   */
  requestPermission: () => void;
  /**
   * The close button, dismissing the sheet and "continue without media" all call this, so each way
   * out of the sheet leads to the same place.
   */
  redirectToCreatePost: () => void;
}

const isIos = Platform.OS === 'ios';

/**
 * Picked once as the module loads, since the platform can't change while the app runs. Each step
 * is a pair: the words that lead in, with their trailing space, and the name to look for on the
 * phone. The type is borrowed from SettingsSteps, so a change of its props shows up here when
 * types are checked.
 */
const STEPS: ComponentProps<typeof SettingsSteps>['steps'] = isIos
  ? [
      ['Open the ', 'Settings app'],
      ['Search ', '‘Morsle’'],
      ['Select ', 'Photos'],
      ['Select ', 'Full access'],
    ]
  : [
      ['Go to ', 'App Info'],
      ['Go to ', 'Permissions'],
      ['Select ', 'Photos and Videos'],
      ['Select ', 'Always allow all'],
    ];

/** Asks for the gallery, or tells how to open it to the app after a refusal. */
export function MediaPermissionModal({
  isVisible,
  permissionBlocked,
  requestPermission,
  redirectToCreatePost,
}: Props) {
  // Keeps the last button clear of the system's bar at the bottom. If `fontRatio` returned its
  // numbers unchanged, an inset of 34 would give max(28, 34 + 12) = 46, and an inset of 0 would
  // give 28.
  const { bottom } = useSafeAreaInsets();
  return (
    <SlidingSheet toTheEdge isVisible={isVisible} onDismiss={redirectToCreatePost}>
      <TurnedScroll
        style={[styles.sheet, { paddingBottom: Math.max(fontRatio(28), bottom + fontRatio(12)) }]}
      >
        <IconButton
          label="Close"
          icon={imageRegistry.permissionClose}
          size={fontRatio(24)}
          box={TARGET}
          onPress={redirectToCreatePost}
          style={styles.close}
        />
        <Text accessibilityRole="header" style={styles.title}>
          Allow media access
        </Text>
        <Text style={textStyles.body}>
          We need media access to let you select photos and videos for sharing. Only the files you
          pick will be accessed. Your privacy is our top priority.
        </Text>
        {permissionBlocked ? (
          <>
            <SettingsSteps steps={STEPS} />
            <View style={styles.button}>
              <PrimaryButton
                next
                noDebounce
                label={isIos ? strings.lblIosOpenSettings : strings.lblAndroidOpenSettings}
                onPress={() => void openSystemSettings()}
              />
            </View>
            <View style={styles.second}>
              <PrimaryButtonOutline
                label={strings.CONTINUE_WITHOUT_MEDIA.toUpperCase()}
                height={fontRatio(44)}
                onPress={redirectToCreatePost}
              />
            </View>
          </>
        ) : (
          <View style={styles.button}>
            <PrimaryButton
              noDebounce
              label={strings.ENABLE_MEDIA.toUpperCase()}
              onPress={requestPermission}
            />
          </View>
        )}
      </TurnedScroll>
    </SlidingSheet>
  );
}

/**
 * The side of the box around the close button, and also the title's right margin. The button is
 * positioned absolutely and takes no room in the layout, so without that margin a long title would
 * run underneath it.
 */
const TARGET = 44;

const styles = StyleSheet.create({
  sheet: {
    padding: percentOfWidth(5),
    borderTopLeftRadius: fontRatio(16),
    borderTopRightRadius: fontRatio(16),
    backgroundColor: colorPalette.pureWhite,
  },
  close: {
    position: 'absolute',
    top: fontRatio(8),
    right: percentOfWidth(2),
    zIndex: 1,
  },
  title: { ...textStyles.heading, marginRight: TARGET, marginBottom: fontRatio(10) },
  button: { alignItems: 'center', marginTop: fontRatio(24) },
  second: { marginTop: fontRatio(14) },
});
