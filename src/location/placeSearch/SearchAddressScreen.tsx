import { resetRoot } from '@/core/navigation/resetAppStack';
import type { ScreenProps } from '@/core/navigation/screens';

import { isOverForm } from './isOverForm';
import { SearchAddress } from './SearchAddress';
import type { MapCoordinates } from '../types';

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

  const openMap = (coordinates?: MapCoordinates) => {
    const params = coordinates && { coordinates };
    if (isBeforeApp) navigation.navigate('AddAddressMain', params);
    else if (isOverForm(navigation)) navigation.push('AddAddressMap', params);
    else navigation.navigate('AddAddressMap', params);
  };

  return (
    <SearchAddress isBeforeApp={isBeforeApp} onBack={leave} onPicked={leave} onMap={openMap} />
  );
}
