import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';

/** Icons by the CSS classes of the web site. */
const ICONS_TO_HANDLE: Readonly<Record<string, GlyphName>> = {
  'fas fa-star': 'star',
  'fas fa-calendar-day': 'calendar-day',
  'fas fa-exclamation-triangle': 'triangle-exclamation',
  'fa fa-exclamation-triangle': 'triangle-exclamation',
  'fas fa-clock circle': 'clock',
  'fas fa-users': 'users',
  'fas fa-comments-alt': 'comments-alt',
  'fas fa-award': 'award',
  'fas fa-pencil': 'pencil',
  'fas fa-alarm-clock': 'alarm-clock',
  'fas fa-badge-dollar': 'badge-dollar',
  'fas fa-alarm-plus': 'alarm-plus',
  'fas fa-siren-on': 'siren-on',
  'fas fa-handshake': 'handshake',
  'far fa-info-circle': 'circle-info',
  'fas fa-dollar-sign': 'dollar-sign',
  'fas fa-check': 'check',
  'fas fa-times-circle circle gray': 'circle-xmark',
  'fas fa-user-friends': 'user-friends',
  'fa fa-file-text-o': 'file',
  'fas fa-user-slash': 'user-slash',
  'fas fa-credit-card': 'credit-card',
};

export function iconOf(cssClass: unknown): GlyphName {
  const known = typeof cssClass === 'string' && Object.hasOwn(ICONS_TO_HANDLE, cssClass) ? ICONS_TO_HANDLE[cssClass] : undefined;
  return known ?? 'triangle-exclamation';
}
