import { StyleSheet, View } from 'react-native';
import { WebView as PhoneWebView, type WebViewMessageEvent, type WebViewProps } from 'react-native-webview';
import { fieldWatcher, readFieldState } from './pageFields';

type PageProps = WebViewProps & {
  /** Called if the page doesn't load, or if Android has freed its memory while the cleaner was elsewhere. */
  onFailure: () => void;
  /** Called when the page's fields are filled in or emptied. */
  onTyped?: (isTyped: boolean) => void;
};

/** Web page inside the app. The loading indicator covers the page instead of sharing the space with it. */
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
