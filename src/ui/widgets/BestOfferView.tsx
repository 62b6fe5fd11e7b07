/*
 * Shows a small badge with a star and a title, and on a press opens a tooltip beside it. The press
 * measures the badge in the window and stores the result as the spot. That one piece of state is
 * both the open flag and the place Tooltip points at, and clearing it closes the tooltip. With
 * dontShowToolTip the badge is a plain view that never opens anything.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { Tooltip, type Placement, type Spot } from './Tooltip';

/**
 * The two titles are drawn on one line with a space between them.
 */
interface Props {
  strTitle?: string;
  strTitle1?: string;
  /** Called by the tooltip's "SEE ALL". */
  onPress?: () => void;
  /**
   * Adds the "SEE ALL" link to the tooltip. Without onPress the link merely closes it.
   */
  isBtnVisible?: boolean;
  isSmall?: boolean;
  placement?: Placement;
  dontShowToolTip?: boolean;
  noBorder?: boolean;
  /** Draws the badge in grey. It still explains itself. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The badge of the best-price promise. A press explains the promise. */
export function BestOfferView({
  strTitle,
  strTitle1,
  onPress,
  isBtnVisible = false,
  isSmall = false,
  placement = 'top',
  dontShowToolTip = false,
  noBorder = false,
  disabled = false,
  style,
}: Props) {
  // The hooks stand above the early return for dontShowToolTip, so their order stays the same when
  // that prop changes.
  const badge = useRef<View>(null);
  const [spot, setSpot] = useState<Spot>();
  const close = () => setSpot(undefined);

  const color = disabled ? colorPalette.silver : colorPalette.eggPlant;
  const star = percentOfHeight(isSmall ? 1 : 1.3);
  // Without a border the badge paints it in its own background colour instead of dropping its
  // width, so both kinds have the same size. The caller's style comes last and wins.
  const styleOfBadge = [
    styles.badge,
    isSmall && styles.smallBadge,
    { backgroundColor: color, borderColor: noBorder ? color : colorPalette.white },
    style,
  ];
  const content = (
    <>
      <SmallPicture
        source={imageRegistry.imgStar}
        isWhite={disabled}
        style={{ width: star, height: star, marginRight: percentOfWidth(1) }}
      />
      <Text numberOfLines={1} style={styles.title}>
        {strTitle} {strTitle1}
      </Text>
    </>
  );

  // Without a tooltip the badge leaves presses to the card under it.
  if (dontShowToolTip) return <View style={styleOfBadge}>{content}</View>;
  // The position is taken anew at each press, because the badge may have scrolled since the last
  // one. measureInWindow answers through a callback, so the tooltip appears only once the numbers
  // are there. They are window coordinates, as Tooltip expects.
  return (
    <>
      <Press
        ref={badge}
        aria-expanded={spot !== undefined}
        hitSlop={12}
        style={styleOfBadge}
        onPress={() =>
          badge.current?.measureInWindow((x, y, width, height) => setSpot({ x, y, width, height }))
        }
      >
        {content}
      </Press>
      {spot && (
        <Tooltip spot={spot} placement={placement} onClose={close}>
          <Text style={styles.explanation}>{strings.lblLookNoFuther}</Text>
          {isBtnVisible && (
            <Text
              accessibilityRole="button"
              style={[styles.explanation, styles.link]}
              onPress={() => {
                // Closing is needed here because a press on the link isn't a touch outside the
                // bubble, and the tooltip would otherwise stay open over whatever onPress brings
                // up.
                close();
                onPress?.();
              }}
            >
              {strings.lblSeeAll}
            </Text>
          )}
        </Tooltip>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    height: percentOfHeight(2.8),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: percentOfWidth(2),
    borderWidth: percentOfHeight(0.2),
    borderRadius: fontRatio(5),
  },
  smallBadge: { height: percentOfHeight(2.2) },
  title: {
    fontFamily: fontFamilies.secondaryBold,
    fontSize: fontRatio(8),
    color: colorPalette.white,
  },
  explanation: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: percentOfHeight(1.5),
    color: colorPalette.black,
  },
  link: { alignSelf: 'flex-start', paddingTop: percentOfHeight(1), color: colorPalette.eggPlant },
});
