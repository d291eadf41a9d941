import type { ComponentType } from 'react';
import { AppButtons } from './AppButtons';
import { AppWide } from './AppWide';
import { Buttons } from './Buttons';
import { Cards } from './Cards';
import { Choices } from './Choices';
import { CodeAndPhone } from './CodeAndPhone';
import { Controls } from './Controls';
import { Dates } from './Dates';
import { Dialogs } from './Dialogs';
import { HomePieces } from './HomePieces';
import { InformationModals } from './InformationModals';
import { Inputs } from './Inputs';
import { MarketplacePieces } from './MarketplacePieces';
import { Media } from './Media';
import { Pieces } from './Pieces';
import { ProjectCards } from './ProjectCards';
import { ProjectElements } from './ProjectElements';
import { ProjectPieces } from './ProjectPieces';
import { Prompts } from './Prompts';
import { RichText } from './RichText';
import { SignIn } from './SignIn';
import { TabsAndAvatars } from './TabsAndAvatars';
import { Texts } from './Texts';
import { Translations } from './Translations';
import { WorkPhotos } from './WorkPhotos';

/** Sections of the demo in this order, with one module for each group of components. */
export const sections: { title: string; Samples: ComponentType }[] = [
  { title: 'Texts and containers', Samples: Texts },
  { title: 'Rich texts', Samples: RichText },
  { title: 'Buttons and links', Samples: Buttons },
  { title: 'Buttons of the app', Samples: AppButtons },
  { title: 'Inputs', Samples: Inputs },
  { title: 'Codes, phone numbers, passwords', Samples: CodeAndPhone },
  { title: 'Tabs, chips and avatars', Samples: TabsAndAvatars },
  { title: 'Cards', Samples: Cards },
  { title: 'Controls', Samples: Controls },
  { title: 'Choices', Samples: Choices },
  { title: 'Dates and times', Samples: Dates },
  { title: 'Small pieces', Samples: Pieces },
  { title: 'Projects', Samples: ProjectPieces },
  { title: 'Cards of projects', Samples: ProjectCards },
  { title: 'Project details', Samples: ProjectElements },
  { title: 'Translations', Samples: Translations },
  { title: 'Prompts', Samples: Prompts },
  { title: 'Sign in', Samples: SignIn },
  { title: 'Home screen', Samples: HomePieces },
  { title: 'Marketplace', Samples: MarketplacePieces },
  { title: 'Work photos', Samples: WorkPhotos },
  { title: 'Photos and videos', Samples: Media },
  { title: 'Dialogs', Samples: Dialogs },
  { title: 'Information modals', Samples: InformationModals },
  { title: 'App-wide', Samples: AppWide },
];
