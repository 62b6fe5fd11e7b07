import { Image } from 'expo-image';
import { useState } from 'react';

import { scaledAddress } from './imageAddress';
import { useSteadyBox, type RemoteImageProps } from './remoteImageProps';

const HEADERS = { Accept: '*/*' };
const FADE = { duration: 150 };

export function RemoteImage({ address, placeholder, style, onError, ...props }: RemoteImageProps) {
  const [box, drawnSize] = useSteadyBox(style);
  const [failed, setFailed] = useState<string>();

  if (failed === address) return <Image {...props} source={placeholder} style={[box, drawnSize]} />;
  return (
    <Image
      transition={FADE}
      placeholderContentFit="cover"
      {...props}
      source={{ uri: scaledAddress(address, box), headers: HEADERS }}
      placeholder={placeholder}
      // A reused row shows the placeholder rather than the picture of the row before.
      recyclingKey={address}
      style={[box, drawnSize]}
      onError={(event) => {
        setFailed(address);
        onError?.(event);
      }}
    />
  );
}
