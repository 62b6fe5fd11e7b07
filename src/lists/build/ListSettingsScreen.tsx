/*
 * Edits a list's name, description and visibility and sends them, to make a new list or to change
 * a saved one. The fields are drawn from the draft and write straight back to it through
 * changeDraft. A press on the button takes the draft as it stands, waits for stays(), then runs
 * create or save. Both resolve to null on success, after which the draft is forgotten, or to a
 * message, which is shown as a toast.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { ListDraft } from '@/core/store/socialTypes';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { showToastMessage } from '@/core/util/toast';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { backUnasked, useUnsaved } from '@/ui/frame/unsaved';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { Label } from '@/ui/inputs/Label';
import { Loader } from '@/ui/loader/Loader';

import { CustomTextArea } from '../CustomTextArea';
import { changeDraft, forgetDraft, listDraft, useListDraft } from '../draft';
import { hasOtherSettings } from '../draftRules';
import { fetchOwnLists } from '../makeList';
import { whyUnsaved } from '../updateList';
import { formStyles } from './formStyles';
import { Header } from './Header';
import { LabeledTextInput } from './LabeledTextInput';
import { leaveCreation } from './leaveCreation';
import { useNewList } from './newList';
import { createList, saveSettings } from './saveSettings';
import { VisibilityType } from './VisibilityType';

/** What a list says of itself and who may see it: the last step of a new one. */
export default function ListSettingsScreen({
  navigation,
  route: { params },
}: ScreenProps<'ListSettings'>) {
  // Only a visit from 'Edit' has a slug. Without one, the draft functions below work on the new
  // list.
  const slug = params.from === 'Edit' ? params.slug : undefined;
  const draft = useListDraft(slug);
  // Decided once, on the first render. If it were worked out each time, the field would vanish
  // with the first letter typed for a nameless new list, as draft.body would no longer be empty. A
  // new list that was named in the first step gets no name field here.
  const [hasNameField] = useState(slug !== undefined || !draft.body);
  // Those of a new list are still there after a step back.
  const stays = useUnsaved(slug !== undefined && hasOtherSettings(draft));
  const newList = useNewList();
  const isNew = slug === undefined;
  useEffect(() => {
    // Runs when the page opens, ahead of the press that makes the list. A saved list has no use
    // for it.
    if (isNew) newList.prepare(fetchOwnLists);
  }, [isNew, newList]);
  const [isSaving, setIsSaving] = useState(false);
  // Merges into the draft that changeDraft hands in, not the one last rendered, so a field changed
  // in between isn't set back.
  const change = (fields: Partial<ListDraft>) =>
    changeDraft(slug, (now) => ({ ...now, ...fields }));

  async function onCreateList(): Promise<void> {
    // Read before the wait, so what is sent is the draft at the time of the press. The same object
    // is later handed to forgetDraft.
    const sent = listDraft(slug);
    // The press counts a moment later: by then the person may have left, or emptied the name.
    if (!(await stays()) || !navigation.isFocused() || !sent.body.trim()) return;
    // Comes after the checks, so a press that leads nowhere shows no loader.
    setIsSaving(true);
    // finally runs on a rejection too, so the loader can't stay up, and it passes the result
    // through unchanged.
    const trouble = await (isNew ? create(sent) : save(slug, sent)).finally(() =>
      setIsSaving(false),
    );
    // Only null means success. After a failure the draft is kept and can be sent again.
    if (trouble === null) forgetDraft(sent);
    // The session may have run out over it: the list waits here for the sign-in.
    else if (navigation.isFocused() && mayTakePart(navigation, 'page')) {
      showToastMessage({ type: AlertType.Error, message: trouble });
    }
  }

  /** Resolves to what went wrong, if anything did. */
  async function create(sent: ListDraft): Promise<string | null> {
    const made = await createList(newList, sent);
    if (!made.isMade) return made.message;
    // The list can be made without coming back in the reply, so the slug may be undefined here.
    leaveCreation(navigation, made.list?.slug);
    return null;
  }

  async function save(listSlug: string, sent: ListDraft): Promise<string | null> {
    // saveSettings tells only whether it worked; the reason is asked for afterwards, by the same
    // slug.
    if (!(await saveSettings(listSlug, sent))) return whyUnsaved(listSlug);
    // Focus is checked again after the wait, so that a person who has moved on isn't sent back
    // from there.
    if (navigation.isFocused()) navigation.dispatch(backUnasked);
    return null;
  }

  // The button is disabled for a blank name, spaces included, by the same test that onCreateList
  // makes. Visibility is a boolean in the draft but 1 or 0 in the control, so it is translated
  // both ways. A choice also sets isVisibilityChosen, even if it is the one that was already
  // shown.
  return (
    <Page>
      <KeyboardAvoidingView
        stickyFooter={
          <View style={formStyles.footer}>
            <PrimaryButton
              next
              label={strings.lblSaveList}
              disabled={!draft.body.trim()}
              onPress={onCreateList}
            />
          </View>
        }
      >
        <Header
          title={strings.lblListSetting}
          description={strings.msgAboutListSettings}
          onPress={() => navigation.goBack()}
        />
        <View style={[screenStyles.spaceHorizontal, styles.fields]}>
          {hasNameField && (
            <LabeledTextInput
              autoFocus
              label={strings.lblName}
              placeholder="My Wishlist"
              returnKeyType="done"
              value={draft.body}
              onChangeText={(body) => change({ body })}
            />
          )}
          <CustomTextArea
            label="Description"
            value={draft.description}
            onChangeText={(description) => change({ description })}
          />
          <View>
            <Label isMandatory={false} labelText={strings.lblVisibility} />
            <VisibilityType
              shareType={draft.is_public ? 1 : 0}
              setShareType={(type) => change({ is_public: type === 1, isVisibilityChosen: true })}
            />
          </View>
        </View>
      </KeyboardAvoidingView>
      <Loader loading={isSaving} />
      {/* A list whose making isn't answered yet would be made twice. */}
      {isSaving && <OnBackPress goBack={() => undefined} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  fields: { gap: fontRatio(20), marginTop: percentOfHeight(3) },
});
