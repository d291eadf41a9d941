export { ActionElement } from './ActionElement';
export { BoxElementList } from './BoxElementList';
export { ElementIcon } from './ElementIcon';
export { LabelAndValue } from './LabelAndValue';
export { Line } from './Line';
export { TextElement } from './TextElement';
