import { Asset } from 'expo-asset';
import { useState, type ReactElement, type SyntheticEvent } from 'react';
import { unstable_createElement as createElement } from 'react-native';

import { scaledAddress } from './imageAddress';
import { useSteadyBox, type RemoteImageProps } from './remoteImageProps';

declare module 'react-native' {
  /** An element with the styles of the other components. Only browsers have it. */
  export function unstable_createElement(tag: 'img', props: object): ReactElement;
}

/**
 * One element for each picture. The package's own component draws five and each again four times
 * while it loads, which a list of pictures can't afford.
 */
export function RemoteImage({
  address,
  placeholder,
  style,
  contentFit = 'cover',
  accessibilityLabel,
  testID,
  onError,
}: RemoteImageProps) {
  const [box, drawnSize] = useSteadyBox(style);
  const [failed, setFailed] = useState<string>();
  const standIn = Asset.fromModule(placeholder).uri;

  return createElement('img', {
    // A reused row shows the placeholder rather than the picture of the row before.
    key: address,
    src: failed === address ? standIn : scaledAddress(address, box),
    alt: accessibilityLabel ?? '',
    testID,
    draggable: false,
    decoding: 'async',
    style: [
      box,
      drawnSize,
      {
        objectFit: contentFit,
        backgroundImage: `url("${standIn}")`,
        backgroundPosition: 'center',
        backgroundSize: 'cover',
      },
    ],
    // Some pictures have see-through places.
    onLoad: ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
      currentTarget.style.backgroundImage = 'none';
    },
    onError: () => {
      if (failed === address) return;
      setFailed(address);
      onError?.({ error: 'The picture could not be loaded.' });
    },
  });
}
