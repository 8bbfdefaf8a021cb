/*
 * Shows an outside page in a native web view and passes its load, error and message events on to
 * the caller. Each load that the view asks about is sorted first: pages stay in the view, while
 * other addresses go to `links` from a visible frame and are dropped by a hidden one.
 */
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { links } from '@/device/links';
import type { WebFrame as Contract } from './types';

/**
 * `about:blank` counts as a page too; `mailto:` and `tel:` do not.
 */
const isPage = (url: string) => /^(https?|about):/i.test(url);

/**
 * `URL` throws on a text that is no full address; the catch keeps that out of the message handler,
 * so the message still arrives.
 */
const originOf = (url: string) => {
  try {
    return new URL(url).origin;
  } catch {
    return '';
  }
};

export const WebFrame: Contract = ({ url, label, hidden = false, onLoad, onError, onMessage }) => (
  <View
    style={hidden ? styles.hidden : styles.shown}
    pointerEvents={hidden ? 'none' : 'auto'}
    importantForAccessibility={hidden ? 'no-hide-descendants' : 'auto'}
    accessibilityElementsHidden={hidden}
  >
    <WebView
      source={{ uri: url }}
      accessibilityLabel={label}
      // The view would start other apps by itself. What is no page goes through our own door, or nowhere.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        if (isPage(request.url)) return true;
        if (!hidden) links.open(request.url).catch(() => undefined);
        return false;
      }}
      onLoad={onLoad}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      onMessage={({ nativeEvent }) => onMessage?.({ text: nativeEvent.data, origin: originOf(nativeEvent.url) })}
    />
  </View>
);

const styles = StyleSheet.create({
  shown: { flex: 1 },
  // Without any size Android doesn't load the page.
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0 },
});
