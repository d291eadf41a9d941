/*
 * Shows a text as an error, with a red cross icon.
 */
import { InfoText } from '../../../../components/InfoText';
import { themeColors } from '../../../../utils/themeColors';

export const ErrorText = ({ text }: { text: string }) => <InfoText icon="circle-xmark" generalColor={themeColors.redError} text={text} />;
