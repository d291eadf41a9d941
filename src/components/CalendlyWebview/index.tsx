import { AboveKeyboard } from '@brcv/brindlecove-shared-react/AboveKeyboard';
import { useEffect, useEffectEvent } from 'react';
import { useMountEffect } from '../../hooks/useMountEffect';
import { useSignedInPage } from '../../hooks/useSignedInPage';
import { WebView } from '../../platform/webView';
import { MagicLinkHelper } from '../../services/magicLinks';
import { Loader } from '../Loader';
import { LoadFailed } from '../LoadFailed';

type CalendlyWebviewProps = {
  /** Page of Zelmo's web site for booking, moving or cancelling calls. */
  url: string;
  onMeetingScheduled: () => void;
  onTyped: (isTyped: boolean) => void;
  /** Whether to call `onMeetingScheduled` when the cleaner leaves, too. The page doesn't report cancelled calls. */
  shouldRefresh?: boolean;
};

/** Calendar for booking a call with an account manager. */
export function CalendlyWebview({ url, onMeetingScheduled, onTyped, shouldRefresh = false }: CalendlyWebviewProps) {
  const { address, hasFailed, load, giveUp } = useSignedInPage(url);
  useMountEffect(() => void load());

  const leave = useEffectEvent(() => shouldRefresh && onMeetingScheduled());
  useEffect(() => () => void leave(), []);

  if (!address) return hasFailed ? <LoadFailed reload={load} /> : <Loader />;
  return (
    <AboveKeyboard>
      <WebView
        source={{ uri: address }}
        incognito
        bounces={false}
        showsHorizontalScrollIndicator={false}
        startInLoadingState
        renderLoading={() => <Loader backgroundColor="white" />}
        onFailure={giveUp}
        onTyped={onTyped}
        onMessage={({ nativeEvent }) => {
          // Ignore messages from other sites that were opened by a link on the page.
          if (nativeEvent.data === 'canProceed' && MagicLinkHelper.addressOf(nativeEvent.url)) onMeetingScheduled();
        }}
      />
    </AboveKeyboard>
  );
}
