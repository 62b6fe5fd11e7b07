import { useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import type { UserProfile } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';

interface Props {
  user: UserProfile;
  children: ReactNode;
}

/**
 * Holds a form back while the profile that it begins with is on its way. Once the form is there it
 * stays, whatever is fetched later.
 */
export function AwaitProfile({ user, children }: Props) {
  const isAwaited = useAppSelector(({ cartReducer }) => cartReducer.isProfileAwaited);
  const [isOver, setIsOver] = useState(false);
  if (!isOver && (user.profile || !isAwaited)) setIsOver(true);

  if (isOver) return children;
  return (
    <ActivityIndicator
      accessibilityLabel="Loading"
      color={colorPalette.eggPlant}
      style={styles.wait}
    />
  );
}

const styles = StyleSheet.create({ wait: { flex: 1 } });
