/*
 * Draws one curated list as a pressable card: cover, title and, if known, its author. It keeps no
 * state and leaves to the caller what a press does.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import type { CuratedList } from '../curatedCard';
import { curatedStyles } from './curatedStyles';

interface Props {
  item: CuratedList;
  onClickItem: () => void;
}

/**
 * The author's row comes with either a name or a picture, so a picture without a name has an empty
 * text beside it. The automatic top margin pushes that row to the bottom of whatever height the
 * facts have.
 */
export const CuratedListCard = ({ item, onClickItem }: Props) => (
  <Press accessibilityRole="link" onPress={() => onClickItem()} style={styles.card}>
    <GumletScaledImage source={{ uri: item.image_url }} contentFit="cover" style={styles.cover} />
    <View style={curatedStyles.facts}>
      <Text numberOfLines={2} style={curatedStyles.name}>
        {item.body}
      </Text>
      {(item.user_name || item.user_data?.image_url) && (
        <View style={styles.author}>
          <UserProfileImage
            name={item.user_name ?? ''}
            url={item.user_data?.image_url}
            size={percentOfWidth(5)}
          />
          <Text numberOfLines={2} style={styles.authorName}>
            {item.user_name}
          </Text>
        </View>
      )}
    </View>
  </Press>
);

/**
 * Exported because the strip needs the same number as its item width. It has to stand above the
 * styles, which read it as soon as the module loads.
 */
export const LIST_WIDTH = percentOfWidth(38);

const styles = StyleSheet.create({
  card: { ...curatedStyles.card, width: LIST_WIDTH },
  cover: {
    width: LIST_WIDTH,
    height: percentOfWidth(34),
    backgroundColor: colorPalette.ligthGrey,
  },
  author: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(1.5),
    marginTop: 'auto',
    paddingTop: percentOfHeight(0.6),
  },
  // Browsers would let a long name push past the card.
  authorName: { ...textStyles.detail, flex: 1, minWidth: 0 },
});
