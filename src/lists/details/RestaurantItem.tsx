import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import type { MentionedRestaurant } from '@/core/text/mentions';
import { SwipeRow } from '@/platform/gestures/SwipeRow';
import { memo } from '@/platform/memo';
import { IconButton } from '@/ui/buttons/IconButton';

import { PostRestaurantCard } from './PostRestaurantCard';

/** What the owner of a list does with its rows. One stable record for all of them. */
export interface OwnerActions {
  editNote: (item: MentionedRestaurant) => void;
  deletedRestaurant: (item: MentionedRestaurant) => void;
  /** The row was swiped aside, or put back. */
  swipe: (item: MentionedRestaurant, isOpen: boolean) => void;
}

interface Props {
  item: MentionedRestaurant;
  /** Position in the list, from 0. */
  index: number;
  /** Of the list. */
  postId: number;
  onMerchantPress: (item: MentionedRestaurant, index: number) => void;
  /** Missing on the lists of others. */
  owner?: OwnerActions;
  isOpen: boolean;
}

/** A restaurant of a list. On one's own list a swipe uncovers how to take it out. */
export const RestaurantItem = memo(function RestaurantItem({
  item,
  index,
  postId,
  onMerchantPress,
  owner,
  isOpen,
}: Props) {
  const open = () => onMerchantPress(item, index);
  if (!owner) return <PostRestaurantCard aData={item} postId={postId} onMerchantClick={open} />;
  const remove = () => owner.deletedRestaurant(item);
  return (
    <SwipeRow
      key={item.id}
      isOpen={isOpen}
      onOpenChange={(isNowOpen) => owner.swipe(item, isNowOpen)}
      action={<UnderlayLeft name={item.name} onPress={remove} />}
    >
      <PostRestaurantCard
        aData={item}
        postId={postId}
        onMerchantClick={open}
        onEditNote={() => owner.editNote(item)}
        onRemove={remove}
      />
    </SwipeRow>
  );
});

const UnderlayLeft = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <IconButton
    label={`Remove ${name}`}
    icon={imageRegistry.whiteDeleteBox}
    size={fontRatio(22)}
    box={WIDTH}
    onPress={() => onPress()}
    style={styles.removal}
  />
);

const WIDTH = percentOfWidth(15);

const styles = StyleSheet.create({
  removal: { height: '100%', backgroundColor: colorPalette.meatRed },
});
