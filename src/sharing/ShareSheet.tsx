/*
 * Shows the sheet with a button for each way to share that this phone offers. The installed apps
 * from the store and the question whether a story is possible decide the buttons; a press goes to
 * `useShare`, which fetches a link if there is an entity, closes the sheet and hands the message
 * on. The sheet never hides itself: dismissing, closing and cancelling all ask the opener, who
 * then changes `isShowModal`.
 */
import { useEffect, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import type { FeedPost } from '@/core/store/socialTypes';
import type { SocialProfile } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { stories } from '@/platform/share/stories';
import { PopupButton } from '@/ui/popups/PopupButton';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

import type { SharedEntity } from './fetchShareLink';
import { ShareOption } from './ShareOption';
import { shareOptions, waysToShare } from './shareOptions';
import { fetchStoryBackground } from './story';
import { useShare } from './useShare';

export interface ShareProps {
  isShowModal: boolean;
  /** What friends read, with a link in it. */
  message?: string;
  /** Asks the opener to take the message away. */
  onRequestClose: () => void;
  headerTitle: string;
  /** The view that a story shows. */
  feedRef?: RefObject<View | null>;
  /**
   * Takes Instagram away even where stories can be shared, for openers that have no view to show.
   */
  hideForSocial?: 'instagram';
  /** The post, question or list that is shared. */
  feedData?: Pick<FeedPost, 'slug'>;
  profileData?: Pick<SocialProfile, 'profile'>;
}

/**
 * Says what the backend should make a link for. A post wins over a profile; with neither, or with
 * an empty username, there is no entity and the message goes out with the link it already has.
 */
function entityOf({ feedData, profileData }: ShareProps): SharedEntity | undefined {
  if (feedData) return { entity_id: feedData.slug, entity_name: 'post' };
  const username = profileData?.profile?.username;
  return username ? { entity_id: username, entity_name: 'profile' } : undefined;
}

export function ShareSheet(props: ShareProps) {
  const { isShowModal, message = '', onRequestClose, headerTitle, feedRef } = props;
  const installedApps = useAppSelector(({ homeReducer }) => homeReducer.installedApps);
  // Only a precondition: Instagram must be among the installed apps as well to get a button.
  const hasStory = stories !== null && props.hideForSocial !== 'instagram';
  const { pending, share } = useShare({
    message,
    entity: entityOf(props),
    view: feedRef,
    isOpen: isShowModal,
    close: onRequestClose,
  });

  // Starts on opening, so that the background can be there before Instagram is pressed. Nothing
  // waits for it, and a later opening tries again if it failed.
  useEffect(() => {
    if (isShowModal && stories) void fetchStoryBackground(stories);
  }, [isShowModal]);

  return (
    <SlidingSheet isVisible={isShowModal} onDismiss={onRequestClose}>
      <PopupCard heading={headerTitle} onClose={onRequestClose}>
        <View style={styles.options}>
          {waysToShare(installedApps, hasStory).map((way) => (
            <ShareOption
              key={way}
              label={shareOptions[way].label}
              icon={imageRegistry[shareOptions[way].icon]}
              isPending={way === pending}
              onPress={() => void share(way)}
            />
          ))}
        </View>
        <PopupButton noDebounce label={strings.BTNCANCELCAPS} onPress={onRequestClose} />
      </PopupCard>
    </SlidingSheet>
  );
}

/**
 * The options are a quarter wide each, so six of them wrap into a row of four and a row of two.
 */
const styles = StyleSheet.create({
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: fontRatio(16),
    marginTop: fontRatio(16),
  },
});
