import { AboveKeyboard } from '@brcv/brindlecove-shared-react/AboveKeyboard';
import { useEffect, useEffectEvent } from 'react';
import { useMountEffect } from '../../hooks/useMountEffect';
import { useSignedInPage } from '../../hooks/useSignedInPage';
import { WebView } from '../../platform/webView';
import { MagicLinkHelper } from '../../services/magicLinks';
import { Loader } from '../Loader';
import { LoadFailed } from '../LoadFailed';

type CalendlyWebviewProps = {
  /** A page of the platform's web site on which calls are booked, moved or cancelled. */
  url: string;
  onMeetingScheduled: () => void;
  onTyped: (isTyped: boolean) => void;
  /** Also when the cleaner leaves: the page doesn't tell of a call that was cancelled. */
  shouldRefresh?: boolean;
};

/** The calendar in which a call with an account manager is booked. */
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
          // A page elsewhere, to which a link in this one may lead, has no say.
          if (nativeEvent.data === 'canProceed' && MagicLinkHelper.addressOf(nativeEvent.url)) onMeetingScheduled();
        }}
      />
    </AboveKeyboard>
  );
}
