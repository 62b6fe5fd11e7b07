import { Image, type ImageLoadEventData } from 'expo-image';

import { useSteadyBox, type RemoteImageProps } from './remoteImageProps';
import { scaledAddress } from './scaledAddress';
import { useFailedPicture } from './useFailedPicture';

const HEADERS = { Accept: '*/*' };
const FADE = { duration: 150 };

export function RemoteImage({
  address,
  placeholder,
  style,
  onReady,
  onError,
  ...props
}: RemoteImageProps) {
  const [box, drawnSize] = useSteadyBox(style);
  const [hasFailed, noteFailure] = useFailedPicture(address);

  const tell = ({ source }: ImageLoadEventData) => onReady?.(source.width / source.height);

  if (hasFailed) {
    return <Image {...props} source={placeholder} onLoad={tell} style={[box, drawnSize]} />;
  }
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
      onLoad={tell}
      onError={(event) => {
        noteFailure();
        onError?.(event);
      }}
    />
  );
}
