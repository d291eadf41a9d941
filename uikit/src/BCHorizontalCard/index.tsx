import type { ComponentType } from 'react';
import { SplitCard, type SplitCardProps } from './SplitCard';

export type BCHorizontalCardProps = Omit<SplitCardProps, 'left' | 'right' | 'footer'> & {
  LeftContent: ComponentType;
  RightContent: ComponentType;
  FooterContent?: ComponentType;
};

/** Card with two parts side by side, a coloured line between them, and a footer. No screen uses it, only the demo. */
export const BCHorizontalCard = ({ LeftContent, RightContent, FooterContent, ...props }: BCHorizontalCardProps) => (
  <SplitCard {...props} left={<LeftContent />} right={<RightContent />} footer={FooterContent && <FooterContent />} />
);
