import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { FeedShare } from '@/sharing/FeedShare';
import { CreateDynamicLinkRestaurant } from '@/sharing/shareLinks';
import { useFormPresses } from '@/ui/buttons/formPresses';

/** Hands the restaurant's address on, with a word of recommendation. */
export function ShareRestaurant({ name, id }: { name: string; id: number }) {
  const presses = useFormPresses();
  const [message, setMessage] = useState<string | null>(null);
  const open = async () =>
    setMessage(await CreateDynamicLinkRestaurant(name.trim(), id).catch(() => null));

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={strings.lblShareRestaurant}
        hitSlop={12}
        onPress={() => presses.run(open)}
      >
        <Image source={imageRegistry.newDirection} contentFit="contain" style={styles.icon} />
      </Pressable>
      <FeedShare
        headerTitle={strings.lblShareRestaurant}
        hideForSocial="instagram"
        isShowModal={message !== null}
        message={message ?? ''}
        onRequestClose={() => setMessage(null)}
      />
    </>
  );
}

const SIDE = percentOfHeight(2.5);

const styles = StyleSheet.create({ icon: { width: SIDE, height: SIDE } });
