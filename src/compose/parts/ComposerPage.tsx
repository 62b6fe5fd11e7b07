import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { useIsHere } from '@/ui/frame/useIsHere';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { ComposerTop } from '../ComposerTop';
import { FootLink } from './FootLink';

interface Props {
  submitLabel: string;
  canSubmit: boolean;
  /** Runs for people who may take part. Resolves once the text is out, or has to wait here. */
  onSubmit: () => Promise<void>;
  isSending: boolean;
  /** What is on its way. */
  status?: string;
  /** Of the text with the markup of its mentions. */
  length: number;
  longest: number;
  /** Beside the count. */
  note: ReactNode;
  /** Beside the guidelines. */
  action?: ReactNode;
  /** The text, with what belongs to it. */
  children: ReactNode;
  roomBelowField?: number;
}

/** The page on which something is written for the neighbourhood. */
export function ComposerPage({
  submitLabel,
  canSubmit,
  onSubmit,
  isSending,
  status,
  length,
  longest,
  note,
  action,
  children,
  roomBelowField,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  const isHere = useIsHere();

  async function submit(): Promise<void> {
    // The press counts a moment later: by then the writer may have left.
    if (!isHere() || !mayTakePart(navigation, 'page')) return;
    dismissKeyboard();
    await onSubmit();
    // The session may have run out over the writing: the text waits here for the sign-in.
    if (navigation.isFocused()) mayTakePart(navigation, 'page');
  }

  return (
    <Page>
      <ComposerTop>
        <PrimaryButton
          label={submitLabel}
          width={fontRatio(96)}
          height={fontRatio(30)}
          fontSize={fontRatio(12)}
          loading={isSending}
          disabled={!canSubmit}
          onPress={submit}
        />
      </ComposerTop>
      <FullScreenLoader isLoading={isSending} message={status}>
        <KeyboardAvoidingView
          roomBelowField={roomBelowField}
          stickyFooter={
            <View style={styles.foot}>
              <DashBorder />
              <View style={styles.row}>
                {note}
                <Text style={[styles.count, length >= longest && styles.full]}>
                  {length}/{longest}
                </Text>
              </View>
              <DashBorder />
              <View style={styles.row}>
                {action}
                <View style={styles.guidelines}>
                  <FootLink
                    label={strings.btnGuidelinesLbl}
                    onPress={() =>
                      navigation.navigate('MyWebView', { url: strings.community_guidelines_url })
                    }
                  />
                </View>
              </View>
            </View>
          }
        >
          {children}
        </KeyboardAvoidingView>
      </FullScreenLoader>
    </Page>
  );
}

const styles = StyleSheet.create({
  foot: { backgroundColor: colorPalette.pureWhite },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: fontRatio(12),
    minHeight: fontRatio(38),
    paddingHorizontal: percentOfWidth(5),
  },
  count: { ...textStyles.detail, fontVariant: ['tabular-nums'] },
  full: { color: colorPalette.meatRed },
  guidelines: { marginLeft: 'auto' },
});
