import { placeholder, routes } from './route';

const withoutHeader = { headerShown: false, animation: 'none' } as const;

export const loginRoutes = routes(
  { name: 'AuthLoader', screen: () => require('../../screens/auth/AuthLoader').AuthLoader, options: withoutHeader },
  { name: 'LoginScreen', screen: () => require('../../screens/auth/LoginScreen').LoginScreen, options: withoutHeader },
  { name: 'SignUpScreen', screen: placeholder },
  { name: 'RecoverPasswordScreen', screen: placeholder },
  { name: 'PasswordFreeSignInScreen', screen: placeholder },
  { name: 'SecretAdminScreen', screen: placeholder },
  { name: 'SupportScreen', screen: placeholder },
);
