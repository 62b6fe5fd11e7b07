/*
 * Lays out a form of the profile editor with a loader and a save button in the sticky footer. It
 * knows nothing of the fields: the form passed as children keeps the values, and onSave starts its
 * submit.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { strings } from '@/core/tables/strings';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { Loader } from '@/ui/loader/Loader';

interface Props {
  isSaving: boolean;
  /**
   * The result is ignored, so a submit that returns a promise fits too.
   */
  onSave: () => unknown;
  children: ReactNode;
}

/** One of the profile editor's forms, above the button that saves it. */
export const EditTab = ({ isSaving, onSave, children }: Props) => (
  <>
    <Loader loading={isSaving} />
    <KeyboardAvoidingView
      stickyFooter={
        <View style={screenStyles.fixedBottom}>
          <PrimaryButton label={strings.lblSaveChange} onPress={onSave} />
        </View>
      }
    >
      <View style={screenStyles.spaceHorizontal}>{children}</View>
    </KeyboardAvoidingView>
  </>
);
