import { useAppSelector } from '@/core/store/hooks';
import type { PostType, SessionInteraction } from '@/core/store/socialTypes';

import { ProfileZeroStateWrapper } from './ProfileZeroStateWrapper';
import { SuggestFollowers } from './SuggestFollowers';

const PEOPLE_AT = 12;
const NUDGE_AT = 18;

/** What somebody is invited to write: a kind of post that they have shown less interest in. */
function nudgedType(interaction: SessionInteraction | null): PostType {
  if (!interaction) return 'list';
  return interaction.simplePost < interaction.recco ? 'question' : 'simple_post';
}

/** What stands below the post at this position of the feed, from 0, to draw people in. */
export function ProgressiveCard({ index }: { index: number }) {
  if (index === PEOPLE_AT) return <SuggestFollowers />;
  return index === NUDGE_AT && <CreationNudge />;
}

function CreationNudge() {
  const interaction = useAppSelector(({ feedReducer }) => feedReducer.sessionInteraction);
  return <ProfileZeroStateWrapper postType={nudgedType(interaction)} />;
}
