import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from '../utils/navigation';

/** Returns the parameters of the surrounding screen. Those from a push message or link may not match the type. */
export const useRouteParams = <Name extends RouteName>() => useRoute().params as Routes[Name];
