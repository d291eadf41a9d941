/*
 * Supplies the Portuguese wording of the service agreement that an independent cleaner accepts
 * before working through the marketplace. The object is plain data with no logic: short labels and
 * highlighted clauses sit at the top level, the numbered contract text sits under sections, and a
 * two-part disclaimer closes it. The highlighted clauses are the ones the reader initials one by
 * one, and they restate points that the full sections set out at length, so a change to a rule
 * usually touches both places. The type import is erased at compile time and leaves no runtime
 * dependency.
 */
import type { Texts } from '../texts';

/**
 * Section keys encode the printed number times ten: section21 prints "2.1" and section72 prints
 * "7.2". Keep key and subtitle in step, because section71 refers to "seção 7.2" in its prose.
 * section30 and section70 are bare headings with no description, so code walking the sections must
 * accept a missing one. section90 quotes the button label "Concordo", which has to match iAgree,
 * and its \n sequences carry the paragraph breaks. disclaimer ends in a space because
 * disclaimerTwo completes its sentence; trimming it would join the words. The 5.000 $ amounts are
 * literal text here, not placeholders.
 */
export const marketplaceTerms: Texts = {
  marketplaceTermsAndConditions: {
    agreementExplanation:
      'Este Contrato de Usuário para Diaristas (o "Contrato") é celebrado entre Brindlecove, Inc., uma sociedade de Delaware que opera com o nome Zelmo ("Zelmo"), e você, prestador(a) de serviços independente, com licença onde a lei a exige e qualificação para prestar os serviços descritos neste Contrato (o(a) "Profissional de Serviço"). Por este Contrato, o(a) Profissional de Serviço concorda em prestar serviços a terceiros indicados pelo site e pelos aplicativos da Zelmo (a "Plataforma Zelmo").',
    completedBy: 'Concluído por',
    iAgree: 'Concordo',
    noInitialsError: 'Por favor, adicione as suas iniciais para concordar com os nossos Termos e Condições.',
    strictlyEnforcedClause: 'A cláusula acima é aplicada com rigor.',
    termsAndConditions: 'Termos e Condições',
    termsAndConditionsAgreement: 'Contrato de Termos e Condições',
    title: 'BRINDLECOVE, INC. D/B/A ZELMO',
    youAssumeResponsibility:
      'Só você é responsável pela retenção do imposto de renda, pelos impostos sobre vendas, pelo seguro-desemprego e pelas contribuições à previdência social que se aplicam aos serviços que você presta.',
    youMayExchangePersonalInformation:
      'Você só pode trocar informações de contato com um cliente depois que o Zelmo tiver apresentado vocês e o cliente tiver aceitado o seu lance. A cada violação, até 5.000 $ (USD) serão cobrados da sua conta Stripe.',
    youMustAgree:
      'Para aceitar os Termos e Condições acima, digite as suas iniciais abaixo de cada um dos seguintes parágrafos. Estes destaques não são o contrato completo:',
    yourInitials: 'As suas iniciais',
    youWillBeIndependent:
      'Você é contratante independente. Você não é empregado(a), agente nem sócio(a) do Zelmo e decide por conta própria quais trabalhos aceita e como os realiza.',
    sections: {
      section10: {
        description:
          'O Zelmo opera a Plataforma Zelmo, na qual proprietários e administradores de aluguéis por temporada e de outras propriedades (os "Solicitantes de Serviço") encontram profissionais independentes que limpam e cuidam das suas propriedades. O Zelmo apresenta Solicitantes de Serviço e Profissionais de Serviço uns aos outros e oferece a eles ferramentas para agendar, documentar e pagar o trabalho. O Zelmo não presta serviços de limpeza. Ao usar a Plataforma Zelmo, o(a) Profissional de Serviço aceita este Contrato e confirma que todas as informações do seu perfil são verdadeiras e estão atualizadas. O Zelmo pode atualizar este Contrato e pedirá ao(à) Profissional de Serviço que aceite a nova versão antes de continuar a usar o Marketplace.',
        subtitle: '1. DISPOSIÇÕES GERAIS',
      },
      section20: {
        description:
          'O(A) Profissional de Serviço pode dar lances e aceitar trabalhos que os Solicitantes de Serviço oferecem pela Plataforma Zelmo (os "Trabalhos"). Os serviços que um Trabalho pode incluir, como limpeza, lavanderia, reposição de produtos e inspeções, estão listados no Anexo 1 (os "Serviços"). O(A) Profissional de Serviço concorda em prestar os Serviços de cada Trabalho que aceitar na data e no horário combinados, com o cuidado e a competência habituais do setor, e em seguir as leis que se aplicam ao seu trabalho. O Zelmo não promete nenhum número de Trabalhos, e o(a) Profissional de Serviço não é obrigado(a) a aceitar nenhum.',
        subtitle: '2. OS SERVIÇOS',
      },
      section21: {
        description:
          'O Zelmo não tem o direito de controlar, e não controla, a forma como o(a) Profissional de Serviço presta os Serviços. O(A) Profissional de Serviço decide em quais Trabalhos dar lances e quais aceitar ou recusar, quando e onde trabalhar, quais preços pedir e quais métodos, ferramentas e produtos usar. O(A) Profissional de Serviço leva o seu próprio equipamento, a não ser que o Solicitante de Serviço o forneça, e paga as suas próprias despesas. O(A) Profissional de Serviço pode contratar empregados ou trabalhar com uma equipe e é o(a) único(a) responsável por escolhê-los, instruí-los, supervisioná-los e pagá-los e por garantir que sigam este Contrato. As listas de tarefas, fotos e anotações na Plataforma Zelmo mostram o que um Solicitante de Serviço pediu. Elas fazem parte do acordo entre o Solicitante de Serviço e o(a) Profissional de Serviço e não são instruções do Zelmo. O Zelmo não exige uniforme, não treina o(a) Profissional de Serviço e não define horários de trabalho. As notas e avaliações são as opiniões dos Solicitantes de Serviço. O Zelmo pode usá-las para decidir quais ofertas mostra a quem, mas não para dirigir a forma como o(a) Profissional de Serviço trabalha.',
        subtitle: '2.1 Ausência de controle.',
      },
      section30: {
        subtitle: '3. TAXAS DE SERVIÇO',
      },
      section31: {
        description:
          'O preço de um Trabalho (a "Tarifa do Trabalho") é definido quando o Trabalho é publicado e é mostrado ao(à) Profissional de Serviço antes que ele(a) o aceite. O Zelmo cobra a Tarifa do Trabalho do Solicitante de Serviço e a paga ao(à) Profissional de Serviço depois de deduzir a sua taxa da plataforma (as "Taxas de Serviço").',
        subtitle: '3.1 Taxas de Serviço.',
      },
      section40: {
        description:
          'O(A) Profissional de Serviço é contratante independente. Nada neste Contrato torna o(a) Profissional de Serviço empregado(a), agente, sócio(a) ou representante do Zelmo, e nenhuma das partes pode celebrar contratos ou fazer promessas em nome da outra. O(A) Profissional de Serviço não tem direito aos benefícios que o Zelmo possa oferecer aos seus empregados, como plano de saúde, férias remuneradas ou planos de aposentadoria. O Zelmo não retém impostos dos ganhos do(a) Profissional de Serviço, a não ser que a lei o exija. O(A) Profissional de Serviço é responsável por declarar os seus ganhos e por pagar os impostos e as contribuições que se aplicam a eles.',
        subtitle: '4. RELAÇÃO ENTRE AS PARTES',
      },
      section50: {
        description:
          'O(A) Profissional de Serviço concorda em indenizar e isentar o Zelmo, os seus diretores e os seus empregados de reivindicações, danos, perdas e custos judiciais razoáveis que resultem (a) dos Serviços prestados pelo(a) Profissional de Serviço ou pela sua equipe, inclusive lesões e danos à propriedade; e (b) de uma violação deste Contrato ou da lei pelo(a) Profissional de Serviço ou pela sua equipe. Isso não se aplica na medida em que o próprio Zelmo tenha causado o dano.',
        subtitle: '5. INDENIZAÇÃO',
      },
      section60: {
        description:
          'O(A) Profissional de Serviço é responsável por ter os seguros que a lei exige para o seu trabalho, como o seguro de acidentes de trabalho para os seus empregados, e recomenda-se que tenha um seguro de responsabilidade civil geral. O Zelmo não oferece seguro para o(a) Profissional de Serviço, a sua equipe nem o seu equipamento. Quando solicitado, o(a) Profissional de Serviço apresentará ao Zelmo um comprovante do seu seguro.',
        subtitle: '6. SEGURO',
      },
      section70: {
        subtitle: '7. VIGÊNCIA E RESCISÃO',
      },
      section71: {
        description:
          'Este Contrato começa no dia em que o(a) Profissional de Serviço o aceita. Ele não tem prazo determinado e permanece em vigor até que uma das partes o rescinda conforme descrito na seção 7.2.',
        subtitle: '7.1 Vigência',
      },
      section72: {
        description:
          'Qualquer das partes pode rescindir este Contrato por qualquer motivo, mediante aviso por escrito à outra parte com quinze (15) dias de antecedência. O Zelmo pode rescindir este Contrato imediatamente, ou suspender o acesso do(a) Profissional de Serviço à Plataforma Zelmo, se o(a) Profissional de Serviço (a) violar este Contrato ou puser em risco a segurança ou a propriedade de outras pessoas; ou (b) cancelar ou remarcar dois (2) ou mais Trabalhos com menos de 2 horas de antecedência em um período de vinte e oito (28) dias.',
        subtitle: '7.2 Rescisão.',
      },
      section73: {
        description:
          'Quando este Contrato terminar, o(a) Profissional de Serviço deverá (a) concluir os Trabalhos que aceitou antes do término deste Contrato e que ainda não estejam terminados (os "Trabalhos Pendentes"), a não ser que o Zelmo ou o Solicitante de Serviço peça que não o faça; e (b) devolver chaves, apagar códigos de acesso e manter em sigilo tudo o que soube sobre os Solicitantes de Serviço e as suas propriedades. O Zelmo pagará ao(à) Profissional de Serviço por todos os Trabalhos que concluiu.',
        subtitle: '7.3 Obrigações do(a) Profissional de Serviço após a rescisão.',
      },
      section80: {
        description:
          'O(A) Profissional de Serviço é livre para trabalhar para outros clientes, empresas e plataformas, inclusive concorrentes do Zelmo. São uma exceção os Solicitantes de Serviço que o(a) Profissional de Serviço conheceu pela Plataforma Zelmo: o trabalho para eles deve ser agendado e pago pela Plataforma Zelmo. Se o(a) Profissional de Serviço quiser trabalhar para um desses Solicitantes de Serviço fora da Plataforma Zelmo, deverá ao Zelmo uma taxa de indicação de 5.000 $ (USD) por Solicitante de Serviço. Os clientes que o(a) Profissional de Serviço já tinha e convidou para a Plataforma Zelmo não são afetados.',
        subtitle: '8. OUTRAS ATIVIDADES COMERCIAIS',
      },
      section90: {
        description:
          'As partes reconhecem que exigiram que este Acordo e todos os documentos relacionados a ele fossem redigidos em inglês.\n\nAo clicar em "Concordo", você aceita este Acordo.\nVocê entende que a sua assinatura eletrônica é tão vinculante quanto uma assinatura de próprio punho.',
        subtitle: '9. IDIOMA',
      },
    },
    disclaimer:
      'Para sua comodidade, traduzimos esta página em inglês para o português. Esta tradução somente tem finalidade informativa; a versão definitiva desta página é a ',
    disclaimerTwo: 'versão em inglês.',
  },
};
