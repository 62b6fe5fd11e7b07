/*
 * Lays out the picture components on one scrolling page, in their ordinary forms and in their edge
 * cases: no address, an address that leads nowhere, a blank name, gaps among children. Two pieces
 * of state make it more than a still page. One steps a single picture through several addresses,
 * the other holds the files of the upload section and prints them as text. The addresses are built
 * from globalThis.location, so the page needs a browser or something that offers the same.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Avatar } from '@/ui/images/Avatar';
import { DotSeparatedChildren } from '@/ui/images/DotSeparatedChildren';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { Heading } from '@/ui/images/Heading';
import { UserProfileImage } from '@/ui/images/UserProfileImage';
import type { MediaFile } from '@/ui/media/mediaFile';
import { MediaUploadSection } from '@/ui/media/MediaUploadSection';

/**
 * Children wrap onto further lines instead of running off a narrow screen.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 16, alignItems: 'center' }}>{children}</View>
);

/**
 * Gives a full address on the page's own origin, because the picture components look for a host in
 * it. The name goes in without its ending: 'idli' becomes /pictures/dishes/idli.webp.
 */
const picture = (name: string) => `${globalThis.location.origin}/pictures/dishes/${name}.webp`;

export function MediaGallery() {
  // Handed to the upload section together with its setter, so this page owns the list. The text at
  // the bottom with the testID "names" shows it as JSON, which makes each change readable from
  // outside.
  const [files, setFiles] = useState<MediaFile[]>([]);
  // Counts the presses of "next" and picks the address by its remainder: at 4 it is 4 % 3 = 1, the
  // vada pav. The same component instance gets the new address, so this shows how a picture
  // changes in place.
  const [post, setPost] = useState(0);
  return (
    <SafeAreaProvider>
      <ScrollView style={{ flex: 1, backgroundColor: '#FDFDFA' }}>
        <Row>
          <GumletScaledImage source={{ uri: picture('masala-dosa') }} style={{ width: 110, height: 80, borderRadius: 8 }} />
          <GumletScaledImage source={{ uri: picture('idli') }} style={[{ width: 80, height: 80 }, { borderRadius: 40 }]} />
          <GumletScaledImage source={{ uri: picture('biryani') }} style={{ width: 80, height: 110 }} contentFit="contain" />
          <GumletScaledImage source={{ uri: '' }} style={{ width: 80, height: 80 }} />
          <GumletScaledImage source={null} placeHolderImageType="post" style={{ width: 110, height: 80 }} />
          <GumletScaledImage source={{ uri: `${globalThis.location.origin}/nothing/here.png` }} style={{ width: 80, height: 80 }} />
          <Text accessibilityRole="button" onPress={() => setPost(post + 1)}>next {post}</Text>
          <GumletScaledImage source={{ uri: picture(['paneer-tikka', 'vada-pav', 'rasgulla'][post % 3]!) }} style={{ width: 80, height: 80 }} />
        </Row>
        <Row>
          <UserProfileImage name="masala dosa house" />
          <UserProfileImage name=" " />
          <UserProfileImage name="Anita Rao" size={60} withBorder onPress={() => undefined} />
          <UserProfileImage name="Anita Rao" url={picture('pav-bhaji')} size={60} withBorder onPress={() => undefined} />
          <UserProfileImage name="Anita Rao" url="/nothing/face.png" size={60} />
          <Avatar name="dosa" height={24} width={24} fontSize={12} borderRadius={12} marginLeft={20} />
        </Row>
        <Row>
          <DotSeparatedChildren>
            <Text>South Indian</Text>
            {false}
            <Text>2.3 km</Text>
            {null}
            <Text>₹300 for two</Text>
          </DotSeparatedChildren>
        </Row>
        <View style={{ padding: 16 }}>
          <Heading heading="What did you like?" subHeading="Tell others about your meal" />
        </View>
        <MediaUploadSection title="x" mediaFiles={files} setMediaFiles={setFiles} />
        <Text testID="names">{JSON.stringify(files)}</Text>
      </ScrollView>
    </SafeAreaProvider>
  );
}
