import { AboveKeyboard } from '@brcv/brindlecove-shared-react/AboveKeyboard';
import { useEffect, useEffectEvent, useState } from 'react';
import { useMountEffect } from '../../hooks/useMountEffect';
import { WebView } from '../../platform/webView';
import { MagicLinkHelper } from '../../services/magicLinks';
import { logError } from '../../utils/logError';
import { Loader } from '../Loader';
import { LoadFailed } from '../LoadFailed';

type CalendlyWebviewProps = {
  /** A page of the platform's web site on which calls are booked, moved or cancelled. */
  url: string;
  onMeetingScheduled: () => void;
  /** Also when the cleaner leaves: the page doesn't tell of a call that was cancelled. */
  shouldRefresh?: boolean;
};

/** The calendar in which a call with an account manager is booked. */
export function CalendlyWebview({ url, onMeetingScheduled, shouldRefresh = false }: CalendlyWebviewProps) {
  const [address, setAddress] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    setHasFailed(false);
    const link = await MagicLinkHelper.getMagicLink(url).catch(logError);
    const found = MagicLinkHelper.addressOf(link ?? undefined);
    setAddress(found);
    setHasFailed(!found);
  };
  useMountEffect(() => void load());

  const leave = useEffectEvent(() => shouldRefresh && onMeetingScheduled());
  useEffect(() => () => void leave(), []);

  if (hasFailed) return <LoadFailed reload={load} />;
  if (!address) return <Loader />;
  return (
    <AboveKeyboard>
      <WebView
        source={{ uri: address }}
        incognito
        bounces={false}
        showsHorizontalScrollIndicator={false}
        startInLoadingState
        renderLoading={() => <Loader backgroundColor="white" />}
        onFailure={() => {
          setAddress(undefined);
          setHasFailed(true);
        }}
        onMessage={({ nativeEvent }) => {
          // A page elsewhere, to which a link in this one may lead, has no say.
          if (nativeEvent.data === 'canProceed' && MagicLinkHelper.addressOf(nativeEvent.url)) onMeetingScheduled();
        }}
      />
    </AboveKeyboard>
  );
}
