import { StyleSheet, View } from 'react-native';
import { WebView as PhoneWebView, type WebViewMessageEvent, type WebViewProps } from 'react-native-webview';
import { fieldWatcher, readFieldState } from './pageFields';

type PageProps = WebViewProps & {
  /** It couldn't be loaded, or the phone needed its memory while the cleaner was elsewhere. */
  onFailure: () => void;
  /** Whether the page's fields hold something typed. */
  onTyped?: (isTyped: boolean) => void;
};

/** A web page inside the app. What shows while it loads lies over it: next to it, the two would share the room. */
export function WebView({ renderLoading, onFailure, onTyped, onMessage, ...props }: PageProps) {
  const receive = (event: WebViewMessageEvent) => {
    const isTyped = readFieldState(event.nativeEvent.data);
    if (isTyped === undefined) onMessage?.(event);
    else onTyped?.(isTyped);
  };
  return (
    <PhoneWebView
      {...props}
      renderLoading={renderLoading && (() => <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>)}
      injectedJavaScript={onTyped && fieldWatcher}
      onMessage={receive}
      onError={onFailure}
      onRenderProcessGone={onFailure}
    />
  );
}
