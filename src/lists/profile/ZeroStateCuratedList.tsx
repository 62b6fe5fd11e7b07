import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { wait } from '@/platform/wait';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

import { NewListModal } from '../save/NewListModal';
import { postNewList } from '../save/userLists';

/** The backend may need a moment before it names the new list among the others. */
const READY_AFTER_MS = 1000;

/** Invites people to make their first list. */
export function ZeroStateCuratedList({ refreshListing }: { refreshListing?: () => void }) {
  const [isNaming, setIsNaming] = useState(false);

  const createNewList = async (name: string) => {
    if (!(await postNewList(name))) return;
    await wait(READY_AFTER_MS);
    setIsNaming(false);
    refreshListing?.();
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
      <PrimaryButton next label="CREATE A LIST" onPress={() => setIsNaming(true)} />
      {isNaming && <NewListModal onCreateList={createNewList} onClose={() => setIsNaming(false)} />}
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
