import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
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
const GAP = 4;
/** Total width of the margins and paddings on both sides. */
const AROUND = 64;

export function PaymentRequestFiles({ files, isDownloadingFile, onDownloadPDF, onSelectImage }: PaymentRequestFilesProps) {
  const t = useT();
  const size = useTileSize();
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
            size={size}
            isLoading={isDownloadingFile}
            onPress={() => (isPdf(path) ? onDownloadPDF(place) : onSelectImage(place))}
          />
        ))}
        {next && (
          <View>
            <FileTile address={next.path} size={size} />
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

/** Returns a size at which five tiles fit into one row, even on narrow phones. */
function useTileSize() {
  const room = useWindowDimensions().width - AROUND;
  return Math.min(64, Math.floor((room - SHOWN * GAP) / (SHOWN + 1)));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  rest: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: themeColors.main,
    opacity: 0.8,
  },
});
