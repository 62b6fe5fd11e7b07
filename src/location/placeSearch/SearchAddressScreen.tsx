import { resetRoot } from '@/core/navigation/resetAppStack';
import type { ScreenProps } from '@/core/navigation/screens';

import { SearchAddress } from './SearchAddress';

/** The search for a place: "SearchAddressMain" on the way into the app, "SearchAddress" inside it. */
export default function SearchAddressScreen({
  navigation,
  route,
}: ScreenProps<'SearchAddress' | 'SearchAddressMain'>) {
  const isBeforeApp = route.name === 'SearchAddressMain';

  const leave = () => {
    if (!navigation.isFocused()) return;
    if (navigation.getState().routes.length > 1) navigation.goBack();
    else resetRoot('ZeroState');
  };

  return (
    <SearchAddress
      isBeforeApp={isBeforeApp}
      onBack={leave}
      onPicked={leave}
      onMap={(coordinates) =>
        navigation.navigate(
          isBeforeApp ? 'AddAddressMain' : 'AddAddressMap',
          coordinates && { coordinates },
        )
      }
    />
  );
}
