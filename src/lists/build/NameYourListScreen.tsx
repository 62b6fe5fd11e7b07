/*
 * Asks for the name of a new list and goes on to the picking of restaurants. The name is local
 * state while it is typed and reaches the draft only with the press on the button. hasBegun
 * decides how: the first time a fresh list is begun, later only the name in the draft is replaced.
 * A name that isn't blank is reported to useUnsaved, along with giveUpNewList. The field takes the
 * focus by itself after a pause.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { DeferRender } from '@/ui/frame/DeferRender';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { useUnsaved } from '@/ui/frame/unsaved';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';

import { beginList, changeDraft, listDraft } from '../draft';
import { formStyles } from './formStyles';
import { Header } from './Header';
import { LabeledTextInput } from './LabeledTextInput';
import { beginMaking, giveUpNewList, isListUnsent } from './newList';

/** Leaves a moment to read what the page is about. */
const FOCUS_AFTER_MS = 1000;

/** The first step of a new list. */
export default function NameYourListScreen({ navigation }: ScreenProps<'NameYourList'>) {
  // A list that could not be saved is still there.
  const [hasBegun, setHasBegun] = useState(isListUnsent);
  // Runs on the first render only: a list still unsent brings its name back from the draft,
  // otherwise the field starts empty.
  const [name, setName] = useState(() => (hasBegun ? listDraft().body : ''));
  const field = useRef<TextInput>(null);
  useUnsaved(name.trim() !== '', giveUpNewList);
  // Handed over as the effect itself, with no dependencies, so it runs on mount and not on later
  // renders.
  useEffect(beginMaking, []);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const callOff = afterInteractions(() => {
      timer = setTimeout(() => {
        // The person may have gone on during the pause; focusing then would bring up the keyboard
        // over another page. The field may also not be mounted, hence the optional call.
        if (navigation.isFocused()) field.current?.focus();
      }, FOCUS_AFTER_MS);
    });
    // Both are needed: callOff is for leaving before the interactions are over, clearTimeout for
    // leaving during the pause after them. If the timer was never set, clearTimeout does nothing.
    return () => {
      callOff();
      clearTimeout(timer);
    };
  }, [navigation]);

  const changeName = (text: string) => {
    // Whoever types another one then means another list.
    if (!text.trim()) beginMaking();
    setName(text);
  };
  const addNameToList = () => {
    // The press counts a moment later: by then the person may have left.
    if (!name.trim() || !navigation.isFocused()) return;
    // Who comes back for another name keeps what was picked.
    if (hasBegun) changeDraft(undefined, (draft) => ({ ...draft, body: name.trim() }));
    else {
      // The old list has to go before the new one begins; the other way round, the one just begun
      // could be given up.
      giveUpNewList();
      beginList(name);
    }
    // From now on a press only replaces the name: whoever picks three restaurants, comes back and
    // turns "Sushi" into "Ramen" goes through changeDraft, which touches nothing but the body.
    setHasBegun(true);
    // Not awaited, so the next step opens without waiting for the event.
    void combinedEvents('list_name_added', { Post_title: name.trim() });
    navigation.navigate('AddRestaurant');
  };

  return (
    <Page>
      <DeferRender>
        <KeyboardAvoidingView
          stickyFooter={
            <View style={formStyles.footer}>
              <PrimaryButton
                next
                label={strings.btnProceedToSelectRestaurant}
                disabled={!name.trim()}
                onPress={addNameToList}
              />
            </View>
          }
        >
          <Header
            shouldShowTokensBanner
            title={strings.lblNameYourList}
            description={strings.msgAboutListName}
            onPress={() => navigation.goBack()}
          />
          <View style={[screenStyles.spaceHorizontal, styles.field]}>
            <LabeledTextInput
              ref={field}
              withPlaceholderSlider
              accessibilityLabel={strings.lblNameYourList}
              returnKeyType="done"
              value={name}
              onChangeText={changeName}
            />
          </View>
        </KeyboardAvoidingView>
      </DeferRender>
    </Page>
  );
}

const styles = StyleSheet.create({ field: { marginTop: percentOfHeight(3) } });
