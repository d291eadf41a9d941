import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { CheckMark } from '../../CheckMark';
import { MarkedText } from '../../MarkedText';
import type { PictureSource } from '../../Picture';
import { ModalWithImage } from '../ModalWithImage';

export type ExplanationProps = { isModalVisible: boolean; closeModal: () => void };

type ExplanationModalProps = ExplanationProps & {
  image: PictureSource;
  imageBackgroundColor?: string;
  title: string;
  lead?: string;
  /** May contain markup. */
  points: readonly string[];
};

/** Answers a common question with a list of points below a picture. */
export function ExplanationModal({ isModalVisible, closeModal, title, lead, points, ...picture }: ExplanationModalProps) {
  const body = () => (
    <BCCard.Content p="3">
      <BCText textStyle="title2" textAlign="center" mb="2">
        {title}
      </BCText>
      {lead && (
        <BCText textStyle="body2" mb="2">
          {lead}
        </BCText>
      )}
      {points.map((point) => (
        <MarkedText key={point} mark={mark}>
          {point}
        </MarkedText>
      ))}
    </BCCard.Content>
  );
  return <ModalWithImage isModalVisible={isModalVisible} onDismiss={closeModal} renderBody={body} {...picture} />;
}

const mark = <CheckMark />;
