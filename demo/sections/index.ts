import type { ComponentType } from 'react';
import { Buttons } from './Buttons';
import { Controls } from './Controls';
import { Dialogs } from './Dialogs';
import { Inputs } from './Inputs';
import { Pieces } from './Pieces';
import { Texts } from './Texts';

/** What the demo shows, in its order: one module for each family of components. */
export const sections: { title: string; Samples: ComponentType }[] = [
  { title: 'Texts and containers', Samples: Texts },
  { title: 'Buttons and links', Samples: Buttons },
  { title: 'Inputs', Samples: Inputs },
  { title: 'Controls', Samples: Controls },
  { title: 'Small pieces', Samples: Pieces },
  { title: 'Dialogs', Samples: Dialogs },
];
