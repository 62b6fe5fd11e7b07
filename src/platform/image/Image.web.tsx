import type { ImageProps, ImageSource } from 'expo-image';
import { useState, type ReactElement, type SyntheticEvent } from 'react';
import { StyleSheet, unstable_createElement as createElement, View } from 'react-native';

declare module 'react-native' {
  /** An element with the styles of the other components. Only browsers have it. */
  export function unstable_createElement(tag: 'img' | 'div', props: object): ReactElement;
}

type Props = Omit<ImageProps, 'source' | 'transition'> & { address: string | undefined };

/** The bundler turns packaged pictures into sources as well. */
const addressOf = (source: ImageProps['source']): string | undefined =>
  typeof source === 'string' ? source : (source as ImageSource | null | undefined)?.uri;

// A browser doesn't ask again for what it couldn't fetch without a connection.
window.addEventListener('online', () => {
  for (const picture of document.images) {
    const { src, complete, naturalWidth } = picture;
    if (src && complete && naturalWidth === 0) picture.src = src;
  }
});

/**
 * Takes the place of expo-image in browsers, as metro.config.js says, and knows the properties that
 * the app uses. The package draws three elements or more for each picture, and all of them again
 * once it has loaded. This is one element, or two when its style doesn't say how large it is.
 */
export function Image({ source, transition, ...props }: ImageProps) {
  const address = addressOf(source);
  if (transition) return <FadingPicture {...props} address={address} duration={transition} />;
  return props.tintColor ? (
    <Silhouette {...props} address={address} />
  ) : (
    <Picture {...props} address={address} />
  );
}

function Picture({ style, ...props }: Props) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  if (width !== undefined && height !== undefined) return <Element {...props} style={style} />;
  // The picture's own size must not count.
  return (
    <View style={style}>
      <Element {...props} style={styles.whole} />
    </View>
  );
}

function Element({
  address,
  accessibilityLabel,
  contentFit = 'cover',
  priority,
  style,
  testID,
  onLoad,
  onError,
}: Props) {
  const box = [styles.box, style];
  // Browsers draw a frame where a picture has no address.
  if (!address) return createElement('div', { testID, style: box });
  return createElement('img', {
    src: address,
    alt: accessibilityLabel ?? '',
    testID,
    draggable: false,
    loading: 'lazy',
    fetchPriority: priority ?? 'auto',
    style: [box, { objectFit: contentFit }],
    onLoad:
      onLoad &&
      (({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
        const { currentSrc: url, naturalWidth: width, naturalHeight: height } = currentTarget;
        onLoad({ source: { url, width, height, mediaType: null }, cacheType: 'none' });
      }),
    onError: onError && (() => onError({ error: `Could not load ${address}` })),
  });
}

/** The picture's outline, filled with one colour. */
function Silhouette({ address, accessibilityLabel, contentFit = 'cover', ...props }: Props) {
  return createElement('div', {
    role: accessibilityLabel && 'img',
    'aria-label': accessibilityLabel,
    testID: props.testID,
    style: [
      styles.box,
      styles.silhouette,
      props.style,
      {
        backgroundColor: props.tintColor,
        maskImage: `url("${address}")`,
        maskSize: contentFit === 'fill' ? '100% 100%' : contentFit,
      },
    ],
  });
}

/** Each picture comes up over the one before. */
function FadingPicture({
  duration,
  style,
  ...props
}: Props & { duration: NonNullable<ImageProps['transition']> }) {
  const { address } = props;
  const [{ shown, before }, setShown] = useState<{ shown?: string; before?: string }>({});
  if (shown !== address) setShown({ shown: address, before: shown });
  const ms = typeof duration === 'number' ? duration : (duration.duration ?? 0);
  return (
    <View style={style}>
      {before && <Element {...props} key={before} address={before} style={styles.whole} />}
      <Element
        {...props}
        key={address}
        style={[styles.whole, styles.fading, { animationDuration: `${ms}ms` } as object]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // As all views are.
  box: {
    position: 'relative',
    boxSizing: 'border-box',
    flexShrink: 0,
    borderWidth: 0,
    borderStyle: 'solid',
  },
  whole: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  silhouette: { maskPosition: 'center', maskRepeat: 'no-repeat' } as object,
  fading: { animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }] } as object,
});
