import type { ComponentType } from 'react';
import { Texts } from './Texts';

/** What the demo shows, in its order: one module for each family of components. */
export const sections: { title: string; Samples: ComponentType }[] = [{ title: 'Texts and containers', Samples: Texts }];
