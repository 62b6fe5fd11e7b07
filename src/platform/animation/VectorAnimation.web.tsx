import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useReducedMotion } from '../reducedMotion';
import type { VectorAnimationProps } from './types';
import { useDocument } from './useDocument';

/** The build without expressions: half the weight, and it runs no code out of documents. */
const loadPlayer = () =>
  import('lottie-web/build/player/lottie_light').then(({ default: player }) => player);

/** The last frame is the one before the end, where players that loop start again. */
const showAt = (animation: AnimationItem, share: number) =>
  animation.goToAndStop(Math.min(share, 1) * Math.max(animation.totalFrames - 1, 0), true);

/** Plays a vector animation. Its place keeps its size while the document loads. */
export function VectorAnimation({ source, loop = true, progress, style }: VectorAnimationProps) {
  const box = useRef<HTMLDivElement>(null);
  const playing = useRef<AnimationItem>(undefined);
  /** The value may have come to rest before the document is there. */
  const heldAt = useRef(0);
  const loaded = useDocument(source, loadPlayer);
  const isHeld = progress !== undefined;
  const isStill = useReducedMotion();

  useEffect(() => {
    if (!loaded || !box.current) return;
    const animation = loaded.player.loadAnimation({
      container: box.current,
      renderer: 'svg',
      loop: loop && !isHeld && !isStill,
      autoplay: false,
      // The player writes into the document, which other places play as well.
      animationData: structuredClone(loaded.document),
    });
    playing.current = animation;
    if (isHeld) showAt(animation, heldAt.current);

    // Out of sight it stands still: scrolled away, or on a screen that another one covers.
    const sight = new IntersectionObserver((entries) => {
      if (isHeld) return;
      if (entries.at(-1)?.isIntersecting) animation.play();
      else animation.pause();
    });
    sight.observe(box.current);
    return () => {
      sight.disconnect();
      animation.destroy();
      playing.current = undefined;
    };
  }, [loaded, loop, isHeld, isStill]);

  useEffect(() => {
    const show = (share: number) => {
      heldAt.current = share;
      if (playing.current) showAt(playing.current, share);
    };
    if (progress === undefined) return;
    if (typeof progress === 'number') return show(progress);
    const listener = progress.addListener(({ value }) => show(value));
    return () => progress.removeListener(listener);
  }, [progress]);

  return (
    <View pointerEvents="none" aria-hidden style={style}>
      <div ref={box} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
