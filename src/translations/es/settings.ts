import type { Texts } from '../texts';

export const settings: Texts = {
  preferencesSection: {
    timeFormat: {
      am: 'a. m.',
      pm: 'p. m.',
    },
  },
  notificationsSettings: {
    cleanerSection1: {
      marketplaceCleaners: 'Clientes y oportunidades del Marketplace',
    },
    columns: {
      email: 'Email',
      inApp: 'Aplicación',
      mobile: 'Push',
    },
    notificationSchedule: {
      allowNotifications: 'Permitir notificaciones:',
      text: "Define cuándo quieres recibir las notificaciones. Fuera de los horarios que hayas seleccionado, no recibirás notificaciones push en tu teléfono. Sin embargo, permanecerás informada/o por email y desde el centro de notificaciones de tu aplicación, según las preferencias que establezcas a continuación. <a href='link'>Más información</a>",
      dropdown: {
        custom: 'Personalizado',
        everyDay: 'Todos los días',
        weekDays: 'Días hábiles',
      },
      learnMoreModal: {
        title2: 'Define tus preferencias de notificaciones push',
      },
    },
  },
  notificationsSettingsCleaner: {
    inAppInfoText1:
      'El centro de notificaciones es accesible cuando estás en tu aplicación web o móvil. Puedes acceder a él pulsando el botón con forma de campana.',
    inAppInfoText2: 'situado en la parte superior derecha de la pantalla.',
  },
};
