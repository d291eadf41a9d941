import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from '../utils/navigation';

/** What the screen around the component was opened with. A push message or link may have brought something else. */
export const useRouteParams = <Name extends RouteName>() => useRoute().params as Routes[Name];
