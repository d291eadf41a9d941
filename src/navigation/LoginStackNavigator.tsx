import { RouteStack } from './RouteStack';
import { loginRoutes } from './routes/login';

/** Screens for the log-in. The first one, `AuthLoader`, logs the cleaner in automatically if it can. */
export const LoginStackNavigator = () => <RouteStack routes={loginRoutes} />;
