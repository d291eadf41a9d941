import { BCText, type BCTextProps } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { setTestId } from '../../../../../utils/testIds';

type LabelAndValueProps = Pick<BCTextProps, 'textStyle'> & { label: ReactNode; children: ReactNode; testId?: string };

/** What something is, and in bold how much or which. Some translated labels end with a space. The test id is the value's. */
export const LabelAndValue = ({ label, children, textStyle = 'headline1', testId }: LabelAndValueProps) => (
  <BCText>
    {typeof label === 'string' ? label.trim() : label}{' '}
    <BCText {...setTestId(testId)} textStyle={textStyle}>
      {children}
    </BCText>
  </BCText>
);
