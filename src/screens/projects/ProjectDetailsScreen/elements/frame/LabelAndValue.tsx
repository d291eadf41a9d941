import { BCText, type BCTextProps } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { setTestId } from '../../../../../utils/testIds';

type LabelAndValueProps = Pick<BCTextProps, 'textStyle'> & { label: ReactNode; children: ReactNode; testId?: string };

/** Label with a value in bold. Trims the label, because some translations end with a space. `testId` belongs to the value. */
export const LabelAndValue = ({ label, children, textStyle = 'headline1', testId }: LabelAndValueProps) => (
  <BCText>
    {typeof label === 'string' ? label.trim() : label}{' '}
    <BCText {...setTestId(testId)} textStyle={textStyle}>
      {children}
    </BCText>
  </BCText>
);
