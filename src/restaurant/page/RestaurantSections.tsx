/*
 * Lays out the body of a restaurant's page as one column, from the offers down to the contact
 * numbers. It fetches nothing and keeps no state: what it shows comes in with the restaurant,
 * whose details go to the parts whole or field by field. Address and contact numbers are drawn
 * right here, each in a ContainerView with a RestaurantCta as its action.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { callNumber } from '../callNumber';
import { RestaurantMenus } from '../menus/RestaurantMenus';
import { PhotoList } from '../photos/PhotoList';
import { RestaurantNotesAndPhotos } from '../photos/RestaurantNotesAndPhotos';
import { FeaturedPosts } from '../posts/FeaturedPosts';
import { ContainerView } from './ContainerView';
import { CTA_OPTION_TYPE, RestaurantCta } from './RestaurantCta';
import { RestaurantOffers } from './RestaurantOffers';
import { RestaurantTags } from './RestaurantTags';
import type { ShownRestaurant } from './useRestaurantPage';

/** All that a restaurant's page tells below its name. */
export function RestaurantSections({ restaurant }: { restaurant: ShownRestaurant }) {
  const { details } = restaurant;
  // A visit that the person has just told of reaches track_restaurant through withVisit, so their
  // notes can appear here before the backend knows of the visit. Without a rating that part stays
  // away.
  const {
    track_restaurant: track,
    offers,
    post_tags_with_count: tags,
    full_address: address,
    contact_numbers,
  } = details;
  // An empty string stands for no address and no numbers, and hides the section with its title and
  // button.
  return (
    <View style={styles.sections}>
      <RestaurantOffers offers={offers} />
      {track?.restaurant?.rating && (
        <RestaurantNotesAndPhotos
          trackDetails={track}
          name={details.name}
          restaurantId={restaurant.restaurantId}
        />
      )}
      <RestaurantTags tags={tags} />
      <PhotoList restaurant={details} />
      <FeaturedPosts restaurant={details} />
      <RestaurantMenus restaurant={details} />
      {address !== '' && (
        <ContainerView
          title={strings.lblAddress}
          action={
            <RestaurantCta
              restaurant={details}
              ctaType={CTA_OPTION_TYPE.MAP}
              image={imageRegistry.themeLocationPin}
              title={strings.lblMap}
            />
          }
        >
          <Text style={styles.text}>{address}</Text>
        </ContainerView>
      )}
      {contact_numbers !== '' && (
        <ContainerView
          title={strings.lblContact}
          action={
            <RestaurantCta
              restaurant={details}
              ctaType={CTA_OPTION_TYPE.CALL}
              image={imageRegistry.imgCallTheme}
              title={strings.lblCall}
            />
          }
        >
          <Press hitSlop={12} onPress={() => void callNumber(contact_numbers)}>
            <Text style={[styles.text, styles.number]}>{contact_numbers}</Text>
          </Press>
        </ContainerView>
      )}
    </View>
  );
}

/**
 * The column pads only above and below. Each part keeps its own distance from the sides, which
 * lets a strip such as the tags scroll from edge to edge.
 */
const styles = StyleSheet.create({
  sections: {
    flexGrow: 1,
    gap: percentOfWidth(6),
    paddingVertical: percentOfWidth(6),
    backgroundColor: colorPalette.pureWhite,
  },
  text: { ...textStyles.body, marginHorizontal: percentOfWidth(5) },
  number: { color: colorPalette.eggPlant },
});
