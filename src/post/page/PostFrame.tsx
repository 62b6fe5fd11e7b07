import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { IconButton } from '@/ui/buttons/IconButton';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { PageAboveKeyboard } from '@/ui/inputs/PageAboveKeyboard';

interface Props {
  title?: string;
  /** For authors: `CornerButton`s beside the way back. */
  corner?: ReactNode;
  /** Stays below the list, above the keyboard. On a list its owner's button. */
  composer: ReactNode;
  /** The post and what is said to it: a list that fills the room between. */
  children: ReactNode;
}

/** The page of a post that is all words, of a question or of a list. */
export function PostFrame({ title = '', corner, composer, children }: Props) {
  const navigation = useNavigation();
  return (
    <PageAboveKeyboard>
      <NewCommonHeader
        title={title}
        backButton={() => navigation.goBack()}
        rightComponent={corner && <View style={styles.corner}>{corner}</View>}
      />
      {children}
      {composer}
    </PageAboveKeyboard>
  );
}

interface CornerButtonProps {
  label: string;
  icon: 'deletePostProfile' | 'editPostProfile2';
  onPress: () => void;
}

export const CornerButton = ({ label, icon, onPress }: CornerButtonProps) => (
  <IconButton
    label={label}
    icon={imageRegistry[icon]}
    size={ICON}
    box={TARGET}
    onPress={() => onPress()}
  />
);

const ICON = fontRatio(20);
const TARGET = 44;

const styles = StyleSheet.create({
  /** The last icon ends where the texts do. */
  corner: { flexDirection: 'row', marginRight: (ICON - TARGET) / 2 },
});
