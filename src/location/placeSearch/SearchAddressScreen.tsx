/*
 * Connects the search for a place to its two routes. The route's name decides which map opens
 * next, while going back and picking a saved address leave the screen in the same way.
 */
import { resetRoot } from '@/core/navigation/resetAppStack';
import type { ScreenProps } from '@/core/navigation/screens';

import type { MapCoordinates } from '../types';
import { isOverForm } from './isOverForm';
import { SearchAddress } from './SearchAddress';

/** The search for a place: "SearchAddressMain" on the way into the app, "SearchAddress" inside it. */
export default function SearchAddressScreen({
  navigation,
  route,
}: ScreenProps<'SearchAddress' | 'SearchAddressMain'>) {
  const isBeforeApp = route.name === 'SearchAddressMain';
  const params: ScreenProps<'SearchAddress'>['route']['params'] = route.params;
  const isForCart = params?.isForCart;

  const leave = () => {
    // A second press while the screen slides out would go back one screen too many.
    if (!navigation.isFocused()) return;
    // As the only screen in its stack it has nothing to go back to, so the root is reset.
    if (navigation.getState().routes.length > 1) navigation.goBack();
    else resetRoot('ZeroState');
  };

  const openMap = (coordinates?: MapCoordinates) => {
    const way = { coordinates, isForCart };
    // Before the app the coordinates go alone, without the cart flag.
    if (isBeforeApp) navigation.navigate('AddAddressMain', { coordinates });
    else if (isOverForm(navigation)) navigation.push('AddAddressMap', way);
    else navigation.navigate('AddAddressMap', way);
  };

  return (
    <SearchAddress
      isBeforeApp={isBeforeApp}
      isForCart={isForCart}
      onBack={leave}
      onPicked={leave}
      onMap={openMap}
    />
  );
}
