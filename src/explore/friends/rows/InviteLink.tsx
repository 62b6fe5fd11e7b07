import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

import { useInvite } from '../invite/Invitations';
import type { ShownPerson } from './shownPerson';

/** Opens the ways to bring a contact along. */
export function InviteLink({ person }: { person: ShownPerson }) {
  const invite = useInvite();
  return (
    <Press
      // Rows of a list are used again for other people.
      key={person.mobile}
      accessibilityLabel={`Invite ${person.title}`}
      hitSlop={12}
      onPress={() => invite(person)}
      style={styles.link}
    >
      <Text style={styles.label}>Invite</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  link: { paddingHorizontal: fontRatio(4) },
  label: { ...textStyles.link, fontSize: fontRatio(14) },
});
