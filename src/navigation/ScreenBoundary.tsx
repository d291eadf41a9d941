import { type ParamListBase, type RouteProp, useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ReactElement, useEffect, useLayoutEffect, useState } from 'react';
import { BackArrowButton } from '../components/BackArrowButton';
import { Boundary } from '../components/Boundary';
import { LoadFailed } from '../components/LoadFailed';
import { deviceEvents } from '../utils/deviceEvents';

type FailedScreenProps = { options: StackNavigationOptions; reload: () => void };
export type ScreenProps = { route: RouteProp<ParamListBase>; options: StackNavigationOptions; children: ReactElement };

/** Error boundary that keeps the other screens usable. A form's draft is stored on the device and restored by the reload. */
export const ScreenBoundary = ({ route, options, children }: ScreenProps) => (
  <Boundary
    of={route.params}
    onFail={() => deviceEvents.emit('ScreenFailed', route.key)}
    renderFailed={(tryAgain) => <FailedScreen options={options} reload={tryAgain} />}
  >
    {children}
  </Boundary>
);

/** Shows the default header with the back arrow, because the failed screen may have rendered its own. */
function FailedScreen({ options, reload }: FailedScreenProps) {
  const navigation = useNavigation();
  const [{ headerShown }] = useState(options);
  // React Navigation clears the failed screen's options in an effect, so set these afterwards.
  useEffect(() => {
    const headerLeft: StackNavigationOptions['headerLeft'] = ({ onPress }) => onPress && <BackArrowButton onPress={onPress} />;
    navigation.setOptions({ headerShown: true, title: '', headerLeft });
  }, [navigation]);
  // Runs before the reloaded screen sets its own options.
  useLayoutEffect(() => () => navigation.setOptions({ headerShown }), [navigation, headerShown]);
  return <LoadFailed reload={reload} />;
}
