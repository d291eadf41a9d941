import type { Texts } from '../texts';

export const covidCourse: Texts = {
  covid19: {
    takeTheCourse: 'Tomar el curso',
  },
};
