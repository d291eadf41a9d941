import type { Texts } from '../texts';

export const covidCourse: Texts = {
  covid19: {
    completingProjectMessage: 'You are required to complete the COVID-19 Education and Safety Course before completing a project.',
    marketplaceBanner: 'You are required to complete the COVID-19 Education and Safety Course before bidding on new work.',
    marketplaceScreenMessage: 'You are required to complete the COVID-19 Education and Safety Course before bidding on new work.',
    nonMarketplaceBanner: 'We recommend that you complete the COVID-19 Education and Safety Course today.',
    takeTheCourse: 'Take the Course',
  },
};
