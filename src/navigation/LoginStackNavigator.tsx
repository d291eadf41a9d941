import { RouteStack } from './RouteStack';
import { loginRoutes } from './routes/login';

/** The screens of somebody who isn't logged in; the first one finds out whether that is so. */
export const LoginStackNavigator = () => <RouteStack routes={loginRoutes} />;
