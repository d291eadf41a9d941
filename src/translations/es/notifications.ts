import type { Texts } from '../texts';

export const notifications: Texts = {
  learnMoreButton: 'Más información',
  cta: {
    changeSettingPlural: 'Cambiar configuración',
  },
  notificationBanner: {
    showAll: 'Mostrar todo',
    showingProjects: {
      one: 'Mostrando solo %{count} proyecto',
      other: 'Mostrando solo %{count} proyectos',
      zero: 'Mostrando solo %{count} proyectos',
    },
  },
  notificationCenter: {
    addedToProperties: {
      other: '{{hostName}} te ha añadido a {{count}} de sus propiedades.',
    },
  },
  notificationsList: {
    enjoyYourDay: '¡Esperamos que tengas un gran día!',
    noNewNotifications: 'No tienes nuevas notificaciones.',
  },
  notificationsSetting: {
    warningBanner: {
      disabled: 'Has deshabilitado todas las notificaciones y recordatorios.',
    },
  },
  updateStripeExpress: {
    notification: 'Actualiza tu cuenta de pagos.',
  },
};
