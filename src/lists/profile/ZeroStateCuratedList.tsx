/*
 * Fills an empty page of lists with a picture, a few words and a button that opens the form for a
 * new list. `isSignedIn` stands before the form, so it does not open for somebody who is signed
 * out. Once a list is made, the form stays until the list is named among the others, and only then
 * goes.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

import { listsNamed } from '../makeList';
import { NewListModal } from '../save/NewListModal';

/** Invites people to make their first list. */
export function ZeroStateCuratedList() {
  const navigation = useNavigation<AppNavigation>();
  // Mounts the form. The typed name is held neither here nor in the form's own state but by
  // `usePiece`, so it can outlast an unmount.
  const [isNaming, setIsNaming] = useState(false);

  /** The page then fetches the lists anew. */
  const closeOnceNamed = async () => {
    // For a list it has just sent, `makeList` replaces this promise before it returns, so the wait
    // is for that list and not for an earlier one.
    await listsNamed();
    setIsNaming(false);
  };

  return (
    <View style={styles.block}>
      <Image
        source={imageRegistry.zeroStateProfileList}
        contentFit="contain"
        style={styles.picture}
      />
      <Text style={styles.words}>
        Curate your favourite food and restaurants into lists and create a personal catalogue of
        must-tries.
      </Text>
      <PrimaryButton
        next
        label="CREATE A LIST"
        onPress={() => isSignedIn(navigation) && setIsNaming(true)}
      />
      {isNaming && <NewListModal onMade={closeOnceNamed} onClose={() => setIsNaming(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: fontRatio(20), padding: percentOfWidth(5) },
  picture: { width: percentOfWidth(90), height: percentOfHeight(30) },
  words: {
    ...textStyles.body,
    fontSize: fontRatio(14),
    lineHeight: fontRatio(21),
    textAlign: 'center',
  },
});
