/**
 * Builds links to help articles. `helpArticle` puts the slashes around "articles" itself, so the
 * base has none at its end.
 */
export const helpCentre = 'https://help.zelmo.example/en';

export const helpArticle = (name: string) => `${helpCentre}/articles/${name}`;

/** Articles about payments, by their translation keys. */
export const paymentArticles = {
  setUpAccountToReceivePaymentsOnZelmo: '4191222-how-to-set-up-a-payments-account-to-receive-payments-in-zelmo',
  receivingPaymentsFaq: '2696851-receiving-payments-faq-cleaners',
  whenDoIGetPaid: '2052351-when-do-i-get-paid',
};
