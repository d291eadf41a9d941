import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewMessageEvent, WebViewProps } from 'react-native-webview';
import { fieldWatcher, readFieldState } from './pageFields';

type PageProps = WebViewProps & { onTyped?: (isTyped: boolean) => void };

/** Web page inside the app, as an iframe. Supports the props that have a meaning in a browser. */
export function WebView({ source, onMessage, onTyped, onLoad, onLoadEnd, startInLoadingState, renderLoading, style, testID }: PageProps) {
  const address = source && 'uri' in source ? source.uri : undefined;
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setIsLoading] = useState(startInLoadingState);

  const receive = useEffectEvent(({ source: sender, origin: url, data }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow || typeof data !== 'string') return;
    const isTyped = readFieldState(data);
    if (isTyped === undefined) onMessage?.({ nativeEvent: { url, data } } as WebViewMessageEvent);
    else onTyped?.(isTyped);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const finish = () => {
    setIsLoading(false);
    // Browsers don't allow access to a page from another site.
    const page = onTyped && frame.current?.contentDocument;
    if (page) page.head.append(Object.assign(page.createElement('script'), { text: fieldWatcher }));
    const event = { nativeEvent: { url: address } } as Parameters<NonNullable<WebViewProps['onLoad']>>[0];
    onLoad?.(event);
    onLoadEnd?.(event);
  };

  return (
    <View style={[styles.area, style]}>
      {/* A new address gets a new iframe. In the same one, it would add an entry to the browser's history. */}
      <iframe
        key={address}
        ref={frame}
        src={address}
        title={address && new URL(address).host}
        data-testid={testID}
        style={frameStyle}
        onLoad={finish}
      />
      {isLoading && renderLoading && <View style={[StyleSheet.absoluteFill, styles.loader]}>{renderLoading()}</View>}
    </View>
  );
}

const frameStyle = { flex: 1, width: '100%', height: '100%', border: 'none' } satisfies CSSProperties;

const styles = StyleSheet.create({ area: { flex: 1 }, loader: { backgroundColor: 'white' } });
