import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { usePagedList } from '@/core/paging/usePagedList';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { postOf } from '@/feed/postRecords';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';

import type { FollowUser } from '../types';
import { fetchLikers } from './api';
import { followEvent } from './followEvent';
import { PeopleList } from './PeopleList';

/** Who likes a post. */
export default function UsersLikeScreen({ route }: ScreenProps<'UsersLike'>) {
  const { slug } = route.params;
  const list = usePagedList<FollowUser>({
    query: slug,
    load: (page, signal) => fetchLikers(slug, page, signal),
    keyOf: ({ id }) => id,
  });

  return (
    <ScreenContainer withHeaderShadow withPadding={false} title="Likes">
      <PeopleList
        list={list}
        fetchesAhead={0.1}
        onFollowChange={(person, isFollowed) =>
          void combinedEvents('profile_followed', {
            ...followEvent(person, 'Liked users page', isFollowed),
            Post_ID: postOf(slug)?.id ?? '',
          })
        }
        empty={
          <View style={styles.nobody}>
            <Text style={styles.hint}>{strings.lblNoLikedUser}</Text>
          </View>
        }
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  nobody: { height: percentOfHeight(75), alignItems: 'center', justifyContent: 'center' },
  hint: { ...textStyles.body, color: colorPalette.eggPlant },
});
