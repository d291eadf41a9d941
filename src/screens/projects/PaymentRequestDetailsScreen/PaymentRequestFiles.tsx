import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { FileTile } from '../../../components/FileTile';
import { useT } from '../../../hooks/useT';
import type { PaymentRequest } from '../../../services/projects';
import { isPdf } from '../../../utils/paymentRequests';
import { themeColors } from '../../../utils/themeColors';

type PaymentRequestFilesProps = {
  files: NonNullable<PaymentRequest['files']>;
  isDownloadingFile: boolean;
  onDownloadPDF: (place: number) => void;
  onSelectImage: (place: number) => void;
};

const SHOWN = 4;

/** The first receipts and photos of a request, and how many more there are. */
export function PaymentRequestFiles({ files, isDownloadingFile, onDownloadPDF, onSelectImage }: PaymentRequestFilesProps) {
  const t = useT();
  const next = files[SHOWN];
  return (
    <>
      <BCDivider />
      <BCText textStyle="title3">{t('requestDetails.receiptsAndImages')}</BCText>
      <View style={styles.row}>
        {files.slice(0, SHOWN).map(({ id, path }, place) => (
          <FileTile
            key={id}
            address={path}
            size={SIZE}
            isLoading={isDownloadingFile}
            onPress={() => (isPdf(path) ? onDownloadPDF(place) : onSelectImage(place))}
          />
        ))}
        {next && (
          <View>
            <FileTile address={next.path} size={SIZE} />
            <View style={styles.rest}>
              <BCText textStyle="headline1" color="white">
                {`+${files.length - SHOWN}`}
              </BCText>
            </View>
          </View>
        )}
      </View>
    </>
  );
}

/** Five of them fit on the narrowest phones. */
const SIZE = 64;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  rest: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: themeColors.main,
    opacity: 0.8,
  },
});
