import { ScreenContainer } from '@/ui/frame/ScreenContainer';

/** Finds the friends whose places the map shows. */
export default function ExploreFriendsScreen() {
  return <ScreenContainer>{null}</ScreenContainer>;
}
