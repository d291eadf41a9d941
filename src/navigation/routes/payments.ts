/*
 * Declares one route that shows the same `Payments` component as `PaymentsScreen` in
 * `moreOptions.ts`, under a name of its own.
 */
import { routes } from './route';

export const paymentsRoutes = routes({
  name: 'PaymentsMoreStackSoloScreen',
  screen: () => require('../../screens/payments/PaymentsScreen').Payments,
});
