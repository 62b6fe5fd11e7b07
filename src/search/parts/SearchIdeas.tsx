import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useFlagValue } from '@/core/analytics/useFlag';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { SearchRow } from './SearchRow';
import { readIdeas } from '../searchTypes';

interface Props {
  onCuisine: (id: Id) => void;
  onMerchant: (id: number) => void;
}

/** What the search page offers before anything is typed. */
export function SearchIdeas({ onCuisine, onMerchant }: Props) {
  const ideas = readIdeas(useFlagValue(FEATURE_FLAG_KEY.search_zero_state));
  const { cuisines = [], restaurants: merchants = [] } = ideas ?? {};

  if (cuisines.length === 0 && merchants.length === 0) {
    return (
      <View style={styles.invitation}>
        <Image source={imageRegistry.dishSearch} style={styles.animation} contentFit="contain" />
        <Text style={styles.question}>{strings.lblSearchDish.trim()}</Text>
      </View>
    );
  }
  return (
    <>
      {cuisines.length > 0 && (
        <>
          <Text accessibilityRole="header" style={styles.heading}>
            Popular cuisines
          </Text>
          <View style={styles.cuisines}>
            {cuisines.map(({ id, name, image }) => (
              <Press key={id} onPress={() => onCuisine(id)} style={styles.cuisine}>
                <GumletScaledImage
                  source={{ uri: image }}
                  defaultSource={imageRegistry.cuisineFallback}
                  style={styles.picture}
                  contentFit="cover"
                />
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
              </Press>
            ))}
          </View>
        </>
      )}
      {merchants.length > 0 && (
        <>
          <Text accessibilityRole="header" style={styles.heading}>
            Popular restaurants
          </Text>
          {merchants.map(({ id, name, cuisines: cooks, background_image_url: picture, image }) => (
            <SearchRow
              key={id}
              name={name}
              image={picture || image || null}
              detail={cooks?.join(', ')}
              onPress={() => onMerchant(id)}
            />
          ))}
        </>
      )}
    </>
  );
}

const SIDE = Math.round(percentOfWidth(16));
/** How far the row reaches past the page's margins, so that its outer pictures stand on them. */
const REACH = (percentOfWidth(90) - 4 * SIDE) / 6;

const styles = StyleSheet.create({
  invitation: { alignItems: 'center', paddingTop: percentOfHeight(8) },
  animation: { width: percentOfWidth(45), height: percentOfWidth(45) },
  question: {
    marginTop: fontRatio(12),
    textAlign: 'center',
    ...textStyles.heading,
  },
  heading: {
    marginTop: fontRatio(14),
    marginBottom: fontRatio(8),
    ...textStyles.cardTitle,
  },
  cuisines: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: fontRatio(14),
    marginHorizontal: -REACH,
  },
  cuisine: { width: '25%', alignItems: 'center' },
  picture: { width: SIDE, height: SIDE, borderRadius: SIDE / 2 },
  name: {
    marginTop: fontRatio(5),
    paddingHorizontal: 2,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10.5),
    lineHeight: fontRatio(15),
    color: colorPalette.black,
  },
});
