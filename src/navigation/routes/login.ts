import { placeholder, routes } from './route';

const withoutHeader = { headerShown: false, animation: 'none' } as const;

export const loginRoutes = routes(
  { name: 'AuthLoader', screen: () => require('../../screens/auth/AuthLoader').AuthLoader, options: withoutHeader },
  { name: 'LoginScreen', screen: () => require('../../screens/auth/LoginScreen').Login, options: withoutHeader },
  { name: 'SignUpScreen', screen: () => require('../../screens/auth/SignUpScreen').SignUp },
  { name: 'RecoverPasswordScreen', screen: placeholder },
  { name: 'PasswordFreeSignInScreen', screen: placeholder },
  { name: 'SecretAdminScreen', screen: () => require('../../screens/auth/SecretAdminScreen').SecretAdminScreen },
  { name: 'SupportScreen', screen: placeholder },
);
