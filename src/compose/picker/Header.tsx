/*
 * Puts the picker's title and back button into the common header, and adds a "View Gallery" link
 * at the right when a handler for it is given.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';

interface Props {
  title: string;
  backPress: () => void;
  /** Without it the gallery is offered elsewhere, or not at all. */
  onRightBtnPress?: () => void;
}

/**
 * Without a handler `rightComponent` is undefined too, so no link is drawn. The picker leaves it
 * out while NoRecentPics shows a "View Gallery" card of its own.
 */
export const Header = ({ title, backPress, onRightBtnPress }: Props) => (
  <View style={styles.header}>
    <NewCommonHeader
      title={title}
      backButton={backPress}
      rightComponent={
        onRightBtnPress && (
          <Press onPress={onRightBtnPress} style={styles.right}>
            <Text style={textStyles.link}>View Gallery</Text>
          </Press>
        )
      }
    />
  </View>
);

const styles = StyleSheet.create({
  header: { marginBottom: fontRatio(8) },
  right: { minHeight: 44, justifyContent: 'center', paddingLeft: fontRatio(12) },
});
