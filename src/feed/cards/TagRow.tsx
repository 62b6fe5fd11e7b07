/*
 * Lays tags out in a row that wraps and hands the pressed tag back to the caller; it draws nothing
 * when the first tag is missing or empty.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { TagItemView } from '@/ui/widgets/TagItemView';

interface Props {
  tags: readonly string[];
  onPress: (tag: string) => void;
}

export const TagRow = ({ tags, onPress }: Props) =>
  Boolean(tags[0]) && (
    <View style={styles.row}>
      {tags.map((tag, index) => (
        <TagItemView key={index} tagData={tag} onTagPress={() => onPress(tag)} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: fontRatio(6), marginBottom: fontRatio(8) },
});
