import { StyleSheet, View } from 'react-native';
import { WebView as PhoneWebView, type WebViewProps } from 'react-native-webview';

type PageProps = WebViewProps & {
  /** It couldn't be loaded, or the phone needed its memory while the cleaner was elsewhere. */
  onFailure: () => void;
};

/** A web page inside the app. What shows while it loads lies over it: next to it, the two would share the room. */
export const WebView = ({ renderLoading, onFailure, ...props }: PageProps) => (
  <PhoneWebView
    {...props}
    renderLoading={renderLoading && (() => <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>)}
    onError={onFailure}
    onRenderProcessGone={onFailure}
  />
);
