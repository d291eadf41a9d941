/*
 * Supplies the Spanish wording for a cleaner's agreement with the platform: a short list of points
 * to initial, then the numbered legal sections, then a note saying the English version is the
 * binding one. It is plain data with no functions and no placeholders, so every amount, deadline
 * and name appears to the reader exactly as typed here. The short points restate parts of the long
 * sections, which means a change of terms may have to be made in both places. The import is
 * type-only and disappears at compile time, so loading this module pulls in nothing else.
 */
import type { Texts } from '../texts';

/**
 * Section keys carry the printed number in two digits: section21 is headed 2.1 and section72 is
 * headed 7.2, while section30 and section70 hold only a subtitle because they are headings for the
 * subsections after them, so a reader of these entries must accept a missing description.
 * Renumbering also touches prose, since section71 cites 7.2 by number. The closing text of
 * section90 quotes the iAgree label, so the two must change together. The disclaimer is one
 * sentence in two halves; the first ends with a space so that disclaimerTwo can follow directly.
 * Termination example: two cancellations under 2 hours' notice on days 1 and 20 fall within the
 * 28-day limit.
 */
export const marketplaceTerms: Texts = {
  marketplaceTermsAndConditions: {
    agreementExplanation:
      'Este Acuerdo de Usuario para Personas de Limpieza (el "Acuerdo") se celebra entre Brindlecove, Inc., una sociedad de Delaware que opera bajo el nombre comercial Zelmo ("Zelmo"), y usted, un proveedor de servicios independiente, con licencia donde la ley lo exija y capacitado para prestar los servicios descritos en este Acuerdo (el "Profesional del Servicio"). En virtud de este Acuerdo, el Profesional del Servicio acepta prestar servicios a terceros que se le remitan a través del sitio web y las aplicaciones móviles de Zelmo (la "Plataforma de Zelmo").',
    completedBy: 'Completado por',
    iAgree: 'Aceptar',
    noInitialsError: 'Añade tus iniciales para aceptar nuestros Términos y Condiciones.',
    strictlyEnforcedClause: 'La cláusula anterior se aplica estrictamente.',
    termsAndConditions: 'Términos y Condiciones',
    termsAndConditionsAgreement: 'Acuerdo de Términos y Condiciones',
    title: 'BRINDLECOVE, INC. D/B/A ZELMO',
    youAssumeResponsibility:
      'Solo tú eres responsable de la retención del impuesto sobre la renta, los impuestos sobre ventas, el seguro de desempleo y las cotizaciones a la seguridad social que correspondan a los servicios que prestas.',
    youMayExchangePersonalInformation:
      'Solo puedes intercambiar información de contacto con un cliente después de que Zelmo los haya presentado y el cliente haya aceptado tu oferta. Por cada infracción se cargarán hasta 5 000 $ (USD) en tu cuenta de Stripe.',
    youMustAgree:
      'Para aceptar los Términos y Condiciones anteriores, escribe tus iniciales debajo de cada uno de los siguientes párrafos. Estos puntos destacados no son el acuerdo completo:',
    yourInitials: 'Tus iniciales',
    youWillBeIndependent:
      'Eres contratista independiente. No eres empleada/o, agente ni socia/o de Zelmo, y decides por tu cuenta qué trabajo aceptas y cómo lo haces.',
    sections: {
      section10: {
        description:
          'Zelmo gestiona la Plataforma de Zelmo, donde propietarios y administradores de alquileres vacacionales y otras propiedades (los "Solicitantes de Servicios") encuentran profesionales independientes que limpian y cuidan sus propiedades. Zelmo presenta entre sí a los Solicitantes de Servicios y a los Profesionales del Servicio, y les ofrece herramientas para programar, documentar y pagar el trabajo. Zelmo no presta por sí misma servicios de limpieza. Al usar la Plataforma de Zelmo, el Profesional del Servicio acepta este Acuerdo y confirma que toda la información de su perfil es verdadera y se mantiene actualizada. Zelmo puede actualizar este Acuerdo y pedirá al Profesional del Servicio que acepte la nueva versión antes de seguir usando el Marketplace.',
        subtitle: '1. DISPOSICIONES GENERALES',
      },
      section20: {
        description:
          'El Profesional del Servicio puede hacer ofertas y aceptar los trabajos que los Solicitantes de Servicios ofrecen a través de la Plataforma de Zelmo (los "Trabajos"). Los servicios que puede incluir un Trabajo, como limpieza, lavandería, reposición de productos e inspecciones, figuran en el Anexo 1 (los "Servicios"). El Profesional del Servicio se compromete a prestar los Servicios de cada Trabajo que acepte en la fecha y a la hora acordadas, con el cuidado y la pericia habituales en el sector, y a cumplir las leyes aplicables a su trabajo. Zelmo no promete ninguna cantidad de Trabajos y el Profesional del Servicio no está obligado a aceptar ninguno.',
        subtitle: '2. LOS SERVICIOS',
      },
      section21: {
        description:
          'Zelmo no tiene derecho a controlar, ni controla, la forma en que el Profesional del Servicio presta los Servicios. El Profesional del Servicio decide en qué Trabajos hace ofertas y cuáles acepta o rechaza, cuándo y dónde trabaja, qué precios pide y qué métodos, herramientas y productos utiliza. El Profesional del Servicio aporta su propio equipo, salvo que lo proporcione el Solicitante de Servicios, y paga sus propios gastos. El Profesional del Servicio puede contratar empleados o trabajar con un equipo, y es el único responsable de elegirlos, instruirlos, supervisarlos y pagarles, así como de que cumplan este Acuerdo. Las listas de tareas, fotos y notas de la Plataforma de Zelmo muestran lo que ha pedido un Solicitante de Servicios. Forman parte de lo acordado entre el Solicitante de Servicios y el Profesional del Servicio y no son instrucciones de Zelmo. Zelmo no exige uniforme, no forma al Profesional del Servicio ni fija horarios de trabajo. Las valoraciones y reseñas son opiniones de los Solicitantes de Servicios. Zelmo puede usarlas para decidir qué oportunidades muestra a quién, pero no para dirigir la forma de trabajar del Profesional del Servicio.',
        subtitle: '2.1 Ausencia de control.',
      },
      section30: {
        subtitle: '3. TARIFAS DE SERVICIO',
      },
      section31: {
        description:
          'El precio de un Trabajo (la "Tarifa del Trabajo") se fija cuando se publica el Trabajo y se muestra al Profesional del Servicio antes de que lo acepte. Zelmo cobra la Tarifa del Trabajo al Solicitante de Servicios y la paga al Profesional del Servicio después de descontar su cargo de plataforma (las "Tarifas de Servicio").',
        subtitle: '3.1 Tarifas de servicio.',
      },
      section40: {
        description:
          'El Profesional del Servicio es un contratista independiente. Nada en este Acuerdo convierte al Profesional del Servicio en empleado, agente, socio o representante de Zelmo, y ninguna de las partes puede celebrar contratos ni hacer promesas en nombre de la otra. El Profesional del Servicio no tiene derecho a los beneficios que Zelmo pueda ofrecer a sus empleados, como seguro médico, vacaciones pagadas o planes de jubilación. Zelmo no retiene impuestos de los ingresos del Profesional del Servicio, salvo que la ley lo exija. El Profesional del Servicio es responsable de declarar sus ingresos y de pagar los impuestos y cotizaciones que le correspondan.',
        subtitle: '4. RELACIÓN ENTRE LAS PARTES',
      },
      section50: {
        description:
          'El Profesional del Servicio se compromete a indemnizar y eximir de responsabilidad a Zelmo, sus directivos y sus empleados frente a reclamaciones, daños, pérdidas y costes legales razonables que resulten de (a) los Servicios que presten el Profesional del Servicio o su equipo, incluidas las lesiones y los daños a la propiedad; y (b) el incumplimiento de este Acuerdo o de la ley por parte del Profesional del Servicio o de su equipo. Esto no se aplica en la medida en que la propia Zelmo haya causado el daño.',
        subtitle: '5. INDEMNIZACIÓN',
      },
      section60: {
        description:
          'El Profesional del Servicio es responsable de contar con los seguros que la ley exija para su trabajo, como el seguro de accidentes laborales para sus empleados, y se le recomienda tener un seguro de responsabilidad civil general. Zelmo no asegura al Profesional del Servicio, a su equipo ni su material. Si se le solicita, el Profesional del Servicio presentará a Zelmo un comprobante de sus seguros.',
        subtitle: '6. SEGUROS',
      },
      section70: {
        subtitle: '7. DURACIÓN Y RESCISIÓN',
      },
      section71: {
        description:
          'Este Acuerdo comienza el día en que el Profesional del Servicio lo acepta. No tiene una fecha de finalización fija y permanece en vigor hasta que una de las partes lo rescinda según lo descrito en la sección 7.2.',
        subtitle: '7.1 Duración.',
      },
      section72: {
        description:
          'Cualquiera de las partes puede rescindir este Acuerdo por cualquier motivo con un preaviso por escrito de quince (15) días a la otra parte. Zelmo puede rescindir este Acuerdo de inmediato, o suspender el acceso del Profesional del Servicio a la Plataforma de Zelmo, si el Profesional del Servicio (a) incumple este Acuerdo o pone en riesgo la seguridad o la propiedad de otras personas; o (b) cancela o reprograma dos (2) o más Trabajos con menos de 2 horas de antelación en un periodo de veintiocho (28) días.',
        subtitle: '7.2 Rescisión.',
      },
      section73: {
        description:
          'Cuando termine este Acuerdo, el Profesional del Servicio (a) completará los Trabajos que aceptó antes del final de este Acuerdo y que aún no estén terminados (los "Trabajos Pendientes"), salvo que Zelmo o el Solicitante de Servicios le pidan que no lo haga; y (b) devolverá las llaves, borrará los códigos de acceso y mantendrá la confidencialidad de todo lo que haya sabido sobre los Solicitantes de Servicios y sus propiedades. Zelmo pagará al Profesional del Servicio todos los Trabajos que haya completado.',
        subtitle: '7.3 Obligaciones del Profesional del Servicio tras la rescisión.',
      },
      section80: {
        description:
          'El Profesional del Servicio es libre de trabajar para otros clientes, empresas y plataformas, incluidos los competidores de Zelmo. Son una excepción los Solicitantes de Servicios que el Profesional del Servicio conoció a través de la Plataforma de Zelmo: el trabajo para ellos debe programarse y pagarse a través de la Plataforma de Zelmo. Si el Profesional del Servicio desea trabajar para uno de estos Solicitantes de Servicios fuera de la Plataforma de Zelmo, deberá pagar a Zelmo una tarifa de remisión de 5 000 $ (USD) por cada Solicitante de Servicios. Esto no afecta a los clientes que el Profesional del Servicio ya tenía y que invitó a la Plataforma de Zelmo.',
        subtitle: '8. OTRAS ACTIVIDADES COMERCIALES',
      },
      section90: {
        description:
          'Las partes reconocen haber exigido que este Acuerdo y todos los documentos relacionados se redacten en inglés.\n\nAl pulsar "Aceptar", usted acepta este Acuerdo.\nUsted entiende que su firma electrónica es tan vinculante como una firma manuscrita.',
        subtitle: '9. IDIOMA',
      },
    },
    disclaimer:
      'Hemos traducido esta página para su comodidad. La traducción es solo informativa: la versión definitiva y legalmente válida es la redactada ',
    disclaimerTwo: 'en inglés.',
  },
};
