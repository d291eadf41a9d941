import { StyleSheet, View } from 'react-native';
import { WebView as NativeView, type WebViewProps } from 'react-native-webview';

/** A web page inside the app. What shows while it loads lies over it: next to it, the two would share the room. */
export const WebView = ({ renderLoading, ...props }: WebViewProps) => (
  <NativeView {...props} renderLoading={renderLoading && (() => <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>)} />
);
