/*
 * Puts the menus of a restaurant in a titled section, as a strip of cards. A press hands the
 * chosen menu to the preview as a route param and reports the press.
 */
import { useNavigation } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { CardStrip } from '@/listings/cards/CardStrip';

import { ContainerView } from '../page/ContainerView';
import { triggerRestaurantMenuCtaEvent } from '../restaurantEvents';
import type { PicturedMenu, RestaurantSocialDetails } from '../types';
import { MENU_FRAME, MenuImages } from './MenuImages';

/** The menus of a restaurant as pictures, where somebody has taken them. */
export function RestaurantMenus({ restaurant }: { restaurant: RestaurantSocialDetails }) {
  const { id: restaurantId, name, image_url, menus } = restaurant;
  const navigation = useNavigation<AppNavigation>();
  // Without menus the whole section goes, title and band included. The check comes after
  // `useNavigation`, because hooks must run on each render.
  if (menus.length === 0) return null;

  const open = (menu: PicturedMenu) => {
    // The preview draws from these params alone, hence the restaurant's name and picture go along
    // with the menu.
    navigation.navigate('MenuImagePreview', {
      arrMediaFiles: menu,
      restaurantId,
      restaurantName: name,
      restaurantPicture: image_url,
    });
    // This counts the press; the preview reports the views of single pages itself.
    triggerRestaurantMenuCtaEvent(menu, restaurantId);
  };
  return (
    <ContainerView title={strings.lblMenu}>
      <CardStrip
        data={menus}
        keyOf={({ id }) => id}
        itemWidth={MENU_FRAME.width}
        hasSlider={false}
        renderItem={(menu) => <MenuImages item={menu} onMenuClick={() => open(menu)} />}
      />
    </ContainerView>
  );
}
