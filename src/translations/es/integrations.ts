import type { Texts } from '../texts';

export const integrations: Texts = {
  integrationsScreen: {
    sendRequest: 'Enviar solicitud',
    to: 'con',
    ardenic: {
      infoResults:
        'Actualmente apareces en búsquedas cerca de <b>{{city}}</b>, <b>{{state}}</b> con una tarifa por hora por persona de <b>{{currency}}{{hourly_rate}}</b>',
      name: 'Ardenic',
      inforate: {
        '1': 'Usa la',
        '2': 'aplicación de Rotamint',
        '3': 'para revisar ofertas de Ardenic y ajustar tu tarifa de ser necesario.',
      },
    },
    rotamint: {
      name: 'Rotamint',
    },
  },
  ardenic: {
    integration: {
      copy: 'Copiar',
      downloadApp: 'Descarga la aplicación de Rotamint',
      email: 'Email:',
      gotIt: '¡Entendido!',
      goToRotamint: 'Ir a Rotamint',
      howItWorks: 'Cómo funciona',
      imNotInterested: 'No estoy interesada/o',
      introducingArdenic1:
        '<b>¿Tienes interés en obtener proyectos de limpieza por mudanza en tu área? ¡Únete hoy a Ardenic a través de Zelmo para empezar a recibir proyectos!</b>',
      introducingArdenic3: '<strong>¿Lista/o para empezar?</strong>',
      joinArdenic: 'Unirse a Ardenic',
      odalyn: 'Odalyn',
      managedThrRotamint: '<b>Las solicitudes de limpieza por mudanza son gestionadas a través de Rotamint.</b>',
      ardenicHow1:
        'Usaremos tu foto de perfil y calificación de Zelmo para incluirte en la lista de proveedores de limpieza por mudanza en <b>Ardenic.</b>',
      ardenicHow3:
        'Aparecerás automáticamente en resultados de búsquedas de Ardenic en tu área y los clientes te enviarán ofertas de proyectos de limpieza. <b>Acepta solo los proyectos en los que quieres trabajar.</b>',
      ardenicMarketplaceInfo1:
        '• <b>Conveniencia:</b> Unirse a Ardenic es completamente gratis para personas de limpieza del Marketplace de Zelmo.',
      ardenicMarketplaceInfo2:
        '• <b>Acceso a más trabajo:</b> Como en Zelmo, acepta los proyectos de limpieza por mudanza que quieres, y rechaza los que no quieres.',
      ardenicMarketplaceInfo3: '• <b>Integración sin problemas:</b> Simplemente fija tu tarifa y empieza a recibir solicitudes.',
      ardenicSyncSuccessNoRotamint1: 'Rotamint te permite gestionar tus clientes de Zelmo y recibir solicitudes de <b>Ardenic.</b>',
      ardenicSyncSuccessNoRotamint2: '<b>Creamos una cuenta de Rotamint con una contraseña temporaria para ti.</b>',
      ardenicSyncSuccessWithRotamint1:
        '<b>Ahora eres parte del Marketplace de Ardenic y empezarás a recibir solicitudes en tu cuenta de Rotamint.</b>',
      ardenicSyncSuccessWithRotamint2:
        "Haz clic en <b>'Ir a Rotamint'</b> para abrir nuestra <b>aplicación</b> usando tu cuenta actual para empezar a recibir solicitudes.",
      onYourPhone: ' en tu teléfono para ingresar.',
      password: 'Contraseña:',
      projectsCompleted: '1759 proyectos terminados',
      syncYourAccounts: 'Sincroniza tus cuentas',
    },
    offer: {
      ardenicMarketplaceDescription:
        'Únete a <b>Ardenic</b> hoy para empezar a recibir proyectos de limpieza por mudanza. Hicimos que unirte sea muy fácil al sincronizar tu información de Zelmo.',
    },
  },
  rotamint: {
    password: 'Contraseña',
    emailAlreadyConnectedToAccount: {
      title: 'Tu email [{{email}}] ya está conectado a otra cuenta de Zelmo en Rotamint.',
    },
    integrationSuccessful: {
      syncedWithExistingAccount: {
        button: 'Ir a Rotamint',
      },
    },
    introductingRotamint: {
      freeAndEasyToUse: '<b>El software para empresas de limpieza y mantenimiento</b> gratuito y fácil de usar para gestionar tu equipo.',
    },
    inviteYourTeammates: {
      topic1:
        'Los compañeros de equipo completan los proyectos utilizando la aplicación móvil de Rotamint y tus <b>proyectos se actualizan en Zelmo al instante</b>.',
      topic2:
        '<b>Gestiona y programa todos tus proyectos en Rotamint</b>. También puedes programar proyectos de tus clientes residenciales y comerciales.',
      topic3:
        '<b>Trabaja sobre la marcha con nuestra aplicación móvil y automatiza tus tareas diarias</b> y recibe notificaciones a medida que las cosas suceden.',
    },
    syncAccounts: {
      descriptionCreateAndSync: '<b>Crearemos una cuenta de Rotamint para ti y una contraseña temporal</b> utilizando tu email de Zelmo.',
      descriptionSync: '<b>Sincronizaremos tu cuenta de Zelmo con tu cuenta actual de Rotamint</b>',
    },
  },
};
