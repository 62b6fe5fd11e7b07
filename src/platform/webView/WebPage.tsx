import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { openAddress } from '../links/openAddress';
import { isSafeAddress } from '../links/safeAddress';
import type { WebPageComponent } from './types';

/** With a narrower list the package hands every other link to whatever app claims it. */
const ASK_FOR_ALL = ['*'];

/** Links lead to other web pages, to a mail or to a call, and into no other app. */
function mayLoad({ url }: { url: string }): boolean {
  if (isSafeAddress(url) || url.startsWith('about:')) return true;
  void openAddress(url, ['mail', 'phone']);
  return false;
}

export const WebPage: WebPageComponent = ({ address, renderFailure }) => {
  const page = useRef<WebView>(null);
  return (
    <WebView
      ref={page}
      source={{ uri: address }}
      originWhitelist={ASK_FOR_ALL}
      onShouldStartLoadWithRequest={mayLoad}
      startInLoadingState
      renderError={() => (
        <View style={styles.failure}>{renderFailure(() => page.current?.reload())}</View>
      )}
      style={styles.page}
    />
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: 'white' },
});
