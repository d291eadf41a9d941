/*
 * Lists the screens around signing in as one route table. Each `screen` function calls `require`
 * only when it runs, so building the table loads no screen code. None of these routes has a
 * `getId`, so this table adds nothing to `screenIds`.
 */
import { routes } from './route';

/**
 * `as const` keeps `'none'` a literal type; widened to `string`, it would not fit the `animation`
 * option.
 */
const withoutHeader = { headerShown: false, animation: 'none' } as const;

export const loginRoutes = routes(
  { name: 'AuthLoader', screen: () => require('../../screens/auth/AuthLoader').AuthLoader, options: withoutHeader },
  { name: 'LoginScreen', screen: () => require('../../screens/auth/LoginScreen').Login, options: withoutHeader },
  { name: 'SignUpScreen', screen: () => require('../../screens/auth/SignUpScreen').SignUp },
  {
    name: 'RecoverPasswordScreen',
    screen: () => require('../../screens/auth/RecoverPasswordScreen').RecoverPassword,
    options: { headerShown: false },
  },
  {
    name: 'PasswordFreeSignInScreen',
    screen: () => require('../../screens/auth/PasswordFreeSignInScreen').PasswordFreeSignIn,
    options: { headerShown: false },
  },
  { name: 'SecretAdminScreen', screen: () => require('../../screens/auth/SecretAdminScreen').SecretAdminScreen },
  { name: 'SupportScreen', screen: () => require('../../screens/home/SupportScreen').Support },
);
