/*
 * Lays out the sign-up form and joins its parts: useSignUpForm holds the values and the verdict on
 * the username, useSignUpSubmission sends them, and the fields reach the same form through
 * FormProvider. Typing or choosing a username changes the form value and starts a check; leaving
 * any of the text fields asks for a recheck. The footer's button opens once the age box is ticked
 * and the submission allows it, and success replaces the navigation stack with TokenIntro.
 */
import { useState } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { FormProvider, useController, useWatch } from '@/platform/forms/forms';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { BackButton } from '@/ui/buttons/BackButton';
import { Press } from '@/ui/buttons/Press';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { useKeyboardVisibility } from '@/ui/inputs/useKeyboardVisibility';
import { Loader } from '@/ui/loader/Loader';

import { UsernameField } from '../username/UsernameField';
import { signUpUsername } from '../username/usernames';
import { UsernameSuggestions } from '../username/UsernameSuggestions';
import { SignUpAgeBox } from './SignUpAgeBox';
import { SignUpField } from './SignUpField';
import { SignUpFooter } from './SignUpFooter';
import { useSignUpForm } from './useSignUpForm';
import { useSignUpSubmission } from './useSignUpSubmission';

/** Asks new users who they are, and signs them in. */
export default function SignUpScreen({ navigation, route }: ScreenProps<'Details'>) {
  const { token, userData } = route.params;
  const signUp = useSignUpForm(userData, token);
  const { control } = signUp.form;
  // control is passed by hand because this component renders the FormProvider and so stands
  // outside its context. The username is bound here and not in a SignUpField, since its input also
  // needs the verdict and the suggestions.
  const { field: username, fieldState } = useController({ control, name: 'userName' });
  // Subscribes to the name, so the screen renders again as it changes and the suggestions get the
  // current one.
  const name = useWatch({ control, name: 'name' });
  // Starts unticked and lives outside the form: it only holds back the button and is not handed to
  // the submission.
  const [isAdult, setIsAdult] = useState(false);
  /** A name that was only chosen from the suggestions needs no sign. */
  const [isUsernameTyped, setIsUsernameTyped] = useState(false);
  const { isKeyboardVisible } = useKeyboardVisibility();

  // reset leaves TokenIntro as the only route, so going back cannot reach the form or the code's
  // screen again.
  const submission = useSignUpSubmission(signUp, token, () =>
    navigation.reset({ index: 0, routes: [{ name: 'TokenIntro' }] }),
  );

  // Typing and suggestions both come through here, so either way the new username is checked. The
  // check gets the text directly, because username.value holds the old one until the next render.
  const changeUsername = (text: string) => {
    username.onChange(text);
    void signUp.checkUsername(text);
  };

  return (
    <Page>
      <Loader loading={submission.isRunning} />
      <View style={styles.header}>
        <BackButton onPress={navigation.goBack} color={colorPalette.pureWhite} />
        {Platform.OS === 'ios' && isKeyboardVisible && (
          <Press hitSlop={12} onPress={dismissKeyboard}>
            <Text style={styles.done}>Done</Text>
          </Press>
        )}
      </View>
      <KeyboardAvoidingView
        stickyFooter={
          <SignUpFooter
            disabled={!isAdult || !submission.canSubmit}
            onContinue={submission.submit}
            onOpen={(url) => navigation.navigate('MyWebView', { url })}
          />
        }
      >
        <FormProvider {...signUp.form}>
          <View style={screenStyles.spaceHorizontal}>
            <Text accessibilityRole="header" style={[screenStyles.authTitle, styles.title]}>
              {strings.lblTellAboutUs}
            </Text>
            <Text style={screenStyles.lblSubtitleHeading}>{strings.msgSignUp}</Text>
            <SignUpField
              name="name"
              label={strings.lblFullName}
              known={userData.name}
              onLeave={() => {
                // Leaving the name validates the username as well, so an error there can show or
                // go without a visit to that field. The result is not awaited.
                void signUp.form.trigger('userName');
                signUp.recheckUsername();
              }}
              placeholder={strings.lblFullNamePlaceholder}
              autoCapitalize="words"
              autoComplete="name"
              textContentType="name"
            />
            <SignUpField
              name="email"
              label={strings.lblEmailAddress}
              known={userData.email}
              onLeave={signUp.recheckUsername}
              placeholder={strings.lblEmailAddressPlaceholder}
              keyboardType="email-address"
              autoCapitalize="none"
              autoComplete="email"
              textContentType="emailAddress"
            />
            <UsernameField
              value={username.value ?? ''}
              placeholder="eg. biryani_gobbler_3"
              errorMessage={fieldState.error?.message ?? signUp.verdict.message}
              status={isUsernameTyped ? signUp.verdict.status : 'unchecked'}
              onChangeText={(text) => {
                // Set by typing and never cleared, so once the user has typed, even a chosen
                // suggestion shows its status. Before that the field is told unchecked whatever
                // the verdict, though the verdict's message still shows.
                setIsUsernameTyped(true);
                changeUsername(text);
              }}
              onBlur={() => {
                username.onBlur();
                signUp.recheckUsername();
              }}
            >
              <UsernameSuggestions
                form={signUpUsername}
                displayName={name}
                onSelect={changeUsername}
              />
            </UsernameField>
            <SignUpField
              name="referralCode"
              label={strings.lblReferralCode}
              isMandatory={false}
              onLeave={signUp.recheckUsername}
              placeholder="eg. PRIYA100"
              autoCapitalize="words"
              autoCorrect={false}
              autoComplete="off"
            />
            <SignUpAgeBox isChecked={isAdult} onChange={setIsAdult} />
          </View>
        </FormProvider>
      </KeyboardAvoidingView>
    </Page>
  );
}

/**
 * The title style follows authTitle in its array, so its zero cancels a top margin set there.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The arrow, not the square around it, stands in line with the texts below.
    paddingLeft: percentOfWidth(3),
    paddingRight: percentOfWidth(5),
    paddingTop: fontRatio(6),
  },
  done: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(14),
    color: colorPalette.black,
  },
  title: { marginTop: 0 },
});
