import { type ParamListBase, type RouteProp, useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ReactElement, useEffect, useLayoutEffect, useState } from 'react';
import { BackArrowButton } from '../components/BackArrowButton';
import { Boundary } from '../components/Boundary';
import { LoadFailed } from '../components/LoadFailed';
import { deviceEvents } from '../utils/deviceEvents';

type FailedScreenProps = { options: StackNavigationOptions; reload: () => void };
export type ScreenProps = { route: RouteProp<ParamListBase>; options: StackNavigationOptions; children: ReactElement };

/** A screen that can't be drawn leaves the others open. What is typed there is back after the reload. */
export const ScreenBoundary = ({ route, options, children }: ScreenProps) => (
  <Boundary
    of={route.params}
    onFail={() => deviceEvents.emit('ScreenFailed', route.key)}
    renderFailed={(tryAgain) => <FailedScreen options={options} reload={tryAgain} />}
  >
    {children}
  </Boundary>
);

/** Many screens draw a header of their own: in their place stands the usual one, with the way back. */
function FailedScreen({ options, reload }: FailedScreenProps) {
  const navigation = useNavigation();
  const [{ headerShown }] = useState(options);
  // Only now what the screen had set for itself is gone.
  useEffect(() => {
    const headerLeft: StackNavigationOptions['headerLeft'] = ({ onPress }) => onPress && <BackArrowButton onPress={onPress} />;
    navigation.setOptions({ headerShown: true, title: '', headerLeft });
  }, [navigation]);
  // Before the next try sets its own.
  useLayoutEffect(() => () => navigation.setOptions({ headerShown }), [navigation, headerShown]);
  return <LoadFailed reload={reload} />;
}
