/*
 * Keeps the index of the visible slide and hands it to the pager and the dots, so the two agree.
 * Two sources change it: a timer that moves on and wraps round, and the pager's own onIndexChange.
 */
import { useEffect, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { Pager } from '@/ui/carousel/Pager';

import { COACHMARK_HEIGHT, CoachmarkItem } from './CoachmarkItem';
import { PaginationDots } from './PaginationDots';

const SLIDES = [
  {
    id: 1,
    image: imageRegistry.coachmarkOne,
    title: strings.coachmarkHeading1,
    desc: strings.coachmarkDescription1,
  },
  {
    id: 2,
    image: imageRegistry.coachmarkTwo,
    title: strings.coachmarkHeading2,
    desc: strings.coachmarkDescription2,
  },
  {
    id: 3,
    image: imageRegistry.coachmarkThree,
    title: strings.coachmarkHeading3,
    desc: strings.coachmarkDescription3,
  },
] as const;

/**
 * The time between two automatic moves, in milliseconds: ten seconds.
 */
const NEXT_AFTER_MS = 10_000;

interface Props {
  width: number;
  /** A slide has its full time also when a finger brought it. Otherwise they go on regardless. */
  startsOver?: boolean;
  dotsStyle?: StyleProp<ViewStyle>;
}

/** What tracking restaurants is good for, one reason after another. */
export function CoachmarkSlides({ width, startsOver = false, dotsStyle }: Props) {
  const [activeIndex, setActiveIndex] = useState(0);

  // The effect's only dependency. With startsOver it is the index, so each change of slide clears
  // the timer and begins a full ten seconds. Otherwise it stays null and one interval runs until
  // unmount.
  const timedSlide = startsOver ? activeIndex : null;
  // The updater form takes the current index even when the interval was set up long before. From
  // the last slide it gives (2 + 1) % 3 = 0, the first.
  useEffect(() => {
    const timer = setInterval(
      () => setActiveIndex((index) => (index + 1) % SLIDES.length),
      NEXT_AFTER_MS,
    );
    return () => clearInterval(timer);
  }, [timedSlide]);

  return (
    <>
      <Pager
        width={width}
        height={COACHMARK_HEIGHT}
        index={activeIndex}
        onIndexChange={setActiveIndex}
      >
        {SLIDES.map((slide) => (
          <CoachmarkItem key={slide.id} width={width} item={slide} />
        ))}
      </Pager>
      <View style={dotsStyle}>
        <PaginationDots itemLength={SLIDES.length} activeIndex={activeIndex} />
      </View>
    </>
  );
}
