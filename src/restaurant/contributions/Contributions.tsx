import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { meetUnsaved } from '@/core/session/meetUnsaved';
import { strings } from '@/core/tables/strings';
import { forgetError } from '@/core/util/toast';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';

import { Contribute, type Send } from './contribute';
import { SuccessModal } from './SuccessModal';

interface Props {
  /** The backend has something new. */
  onAdded: () => void;
  children: ReactNode;
}

/** The part of a restaurant's page that people add to. What one page sends, no other page hears of. */
export function Contributions({ onAdded, children }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const isInView = useIsFocused();
  const [isSending, setIsSending] = useState(false);
  const [message, setMessage] = useState<string | null>(null);

  const contribute = async (send: Send) => {
    forgetError();
    setIsSending(true);
    const { thanks, trouble = strings.somethingWentWrong } = await send();
    setIsSending(false);
    if (thanks) {
      setMessage(thanks);
      onAdded();
    } else if (navigation.isFocused()) {
      meetUnsaved(navigation, { title: trouble });
    }
  };

  return (
    <View style={styles.part}>
      <FullScreenLoader isLoading={isSending}>
        <Contribute value={contribute}>{children}</Contribute>
      </FullScreenLoader>
      {/* Who looks at another page meanwhile reads it when they are back. */}
      {isInView && message !== null && (
        <SuccessModal message={message} duration={3000} onDismiss={() => setMessage(null)} />
      )}
    </View>
  );
}

// The header and the order button stay above what waits here.
const styles = StyleSheet.create({ part: { flex: 1, zIndex: 0 } });
