import type { Translate } from '../../../../utils/translation';

const DAY = 24 * 60;

export function getBidTimeString(minutes: number, t: Translate) {
  const unit = (name: string) => t(`marketplaceFlow.abreviations.${name}`);
  if (minutes < 60) return `${minutes} ${unit('minute')}`;
  return minutes < 3 * DAY ? `${Math.round(minutes / 60)} ${unit('hour')}` : `${Math.round(minutes / DAY)} ${unit('day')}`;
}
