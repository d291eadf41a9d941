import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';

export const Subsection = ({ title, children }: { title?: string; children: ReactNode }) => (
  <BCCard p="3">
    {title && (
      <BCText textStyle="title4" mb="2">
        {title}
      </BCText>
    )}
    {children}
  </BCCard>
);
