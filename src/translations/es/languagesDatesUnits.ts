/*
 * Holds the Spanish wording for units, charge types and amounts, along with the date patterns that
 * set the order and joining words of a Spanish date.
 */
import type { Texts } from '../texts';

/**
 * Square brackets mark literal text in Moment-style patterns; without them the letters of "de"
 * could be read as date tokens. With a Spanish locale, long gives "5 de marzo de 2024" for that
 * day, while DD in weekMonthDay pads the day to "05".
 */
export const languagesDatesUnits: Texts = {
  currencyAndAmount: '{{amount}} {{currency}}',
  kilometers: 'Kilómetros',
  miles: 'Millas',
  chargeType: {
    perHour: 'por hora',
    perProject: 'por proyecto',
  },
  dateFormats: {
    long: 'D [de] MMMM [de] YYYY',
    longWithWeekday: 'dddd, D [de] MMM YYYY',
    short: 'D MMM',
    shortWithWeekday: 'ddd, D [de] MMM',
    shortWithWeekdayAndYear: 'ddd, D [de] MMM [de] YYYY',
    shortWithYear: 'D MMM YYYY',
    weekMonthDay: 'ddd, DD MMM',
  },
  measures: {
    squareFeetShort: 'ft²',
    squareMeterShort: 'm²',
  },
  propertySizeUnit: {
    squareFeet: 'ft²',
    squareMeters: 'm²',
  },
};
