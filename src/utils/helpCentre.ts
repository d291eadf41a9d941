/** The support service's help centre. */
export const helpCentre = 'https://help.zelmo.example/en';

export const helpArticle = (name: string) => `${helpCentre}/articles/${name}`;
