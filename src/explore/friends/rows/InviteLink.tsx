import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

import { useInvite } from '../invite/Invitations';
import type { ShownPerson } from './shownPerson';

/** Opens the ways to bring a contact along. */
export function InviteLink({ person }: { person: ShownPerson }) {
  const invite = useInvite();
  const [isBusy, setIsBusy] = useState(false);
  const press = async () => {
    setIsBusy(true);
    await invite(person);
    setIsBusy(false);
  };
  return (
    <Press
      accessibilityLabel={`Invite ${person.title}`}
      aria-busy={isBusy}
      disabled={isBusy}
      hitSlop={12}
      onPress={() => void press()}
      style={[styles.link, isBusy && styles.faint]}
    >
      <Text style={styles.label}>Invite</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  link: { paddingHorizontal: fontRatio(4) },
  faint: { opacity: 0.4 },
  label: { ...textStyles.link, fontSize: fontRatio(14) },
});
