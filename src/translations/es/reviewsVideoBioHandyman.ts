import type { Texts } from '../texts';

export const reviewsVideoBioHandyman: Texts = {
  videoBio: {
    createVideoModal: {
      title: '<b>Nuestro equipo revisa tu biografía en vídeo.</b><br>Los vídeos que no cumplan nuestras normas serán rechazados.',
    },
  },
  replyToReviews: {
    popUp: {
      text: 'Tu respuesta será visible en tu perfil una vez aprobada por nuestro equipo. <b>No podrás editar o enviar una nueva respuesta una vez enviada</b>.',
    },
  },
  teammateReviews: {
    myReviews: 'Mis reseñas',
  },
};
