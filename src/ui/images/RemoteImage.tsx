/*
 * Loads a remote picture through expo-image at the size of its box, and changes to the packaged
 * placeholder once the address has failed.
 */
import { Image, type ImageLoadEventData } from 'expo-image';

import { useSteadyBox, type RemoteImageProps } from './remoteImageProps';
import { scaledAddress } from './scaledAddress';
import { useFailedPicture } from './useFailedPicture';

const HEADERS = { Accept: '*/*' };
const FADE = { duration: 150 };

export function RemoteImage({
  address,
  placeholder,
  seenAt,
  style,
  onReady,
  onError,
  ...props
}: RemoteImageProps) {
  // The address follows the present box, while drawnSize comes last in the style and holds the
  // first width and height.
  const [box, drawnSize] = useSteadyBox(style);
  const [hasFailed, noteFailure] = useFailedPicture(address);

  const tell = ({ source }: ImageLoadEventData) => onReady?.(source.width / source.height);

  // No onError is passed on here, so a failing placeholder isn't reported as a second failure.
  if (hasFailed) {
    return <Image {...props} source={placeholder} onLoad={tell} style={[box, drawnSize]} />;
  }
  // Stays undefined or null when seenAt is, and the difference counts below: undefined brings the
  // placeholder, null leaves the ground bare.
  const copy = seenAt && { uri: scaledAddress(address, seenAt), headers: HEADERS };
  return (
    <Image
      transition={FADE}
      {...props}
      source={{ uri: scaledAddress(address, box), headers: HEADERS }}
      placeholder={seenAt === undefined ? placeholder : copy}
      placeholderContentFit={copy ? props.contentFit : 'cover'}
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
