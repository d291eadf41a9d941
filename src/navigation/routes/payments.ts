import { placeholder, routes } from './route';

export const paymentsRoutes = routes({ name: 'PaymentsMoreStackSoloScreen', screen: placeholder });
