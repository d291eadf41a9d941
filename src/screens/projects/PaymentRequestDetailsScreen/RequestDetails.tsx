import { BCButton, BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomInset } from '../../../components/BottomInset';
import { MediaViewer } from '../../../components/MediaViewer';
import { PaymentRequestItemList } from '../../../components/PaymentRequestItemList';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useT } from '../../../hooks/useT';
import type { ProjectState } from '../../../reducers/project';
import type { PaymentRequest } from '../../../services/projects';
import { REIMBURSEMENT_STATUS } from '../../../utils/payments';
import { themeColors } from '../../../utils/themeColors';
import { getPropertyOwnerShortnedName } from '../../../utils/wording';
import { CancelRequest } from './CancelRequest';
import { PaymentRequestFiles } from './PaymentRequestFiles';
import { useReceipts } from './useReceipts';

type RequestDetailsProps = { project: ProjectState; request: PaymentRequest };

export function RequestDetails({ project, request }: RequestDetailsProps) {
  const t = useT();
  const navigation = useNavigation();
  const receipts = useReceipts(request.files ?? []);
  const { images, selectedImageIndex } = receipts;
  const { status } = request;
  const label = status?.label;
  const canRequestAgain = label === REIMBURSEMENT_STATUS.REJECTED || label === REIMBURSEMENT_STATUS.CANCELED;

  /** Always pushes a new screen: if a push message has opened this one, the form of another job may be below it. */
  const openNewRequest = () => {
    if (navigation.isFocused()) navigation.dispatch(StackActions.push('PaymentRequestScreen'));
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.column}>
        <BCCard p="3" style={styles.card}>
          {status && (
            <BCText textStyle="title3">
              {`${t('withColon', { label: t('status') })} `}
              <BCText textStyle="title3" style={{ color: statusColors[status.label] }}>
                {status.token}
              </BCText>
            </BCText>
          )}
          <Fact icon="address-card" label={t('expenseRequestReviewModal.projectId')}>
            <BCText color="main" style={styles.number}>
              {project.projectId}
            </BCText>
          </Fact>
          {request.requestedAt && (
            <Fact icon="clock" label={t('expenseRequestReviewModal.requested')}>
              {request.requestedAt}
            </Fact>
          )}
          <Fact icon="user" label={t('newRequestModal.step3.projectDetails.customer')}>
            {getPropertyOwnerShortnedName(project.propertyOwnerName)}
          </Fact>
          <Fact icon="location-dot">{project.propertyAlias}</Fact>
          {label === REIMBURSEMENT_STATUS.PENDING && <CancelRequest project={project} request={request} />}
          {request.items && (
            <>
              <BCDivider />
              <BCText textStyle="title3">{t('requestDetails.expensesList')}</BCText>
              <PaymentRequestItemList
                paymentRequestItems={request.items}
                total={request.totalAmount}
                currency={request.currencySymbol}
                allowEdit={false}
              />
            </>
          )}
          {request.files && (
            <PaymentRequestFiles
              files={request.files}
              isDownloadingFile={receipts.downloadingFile}
              onDownloadPDF={receipts.handleDownloadPDF}
              onSelectImage={receipts.handleSelectImage}
            />
          )}
        </BCCard>
        {!canRequestAgain && <BottomInset />}
      </ScrollView>
      {canRequestAgain && (
        <ScreenFooter>
          <BCButton fullwidth onPress={openNewRequest}>
            {t('requestDetails.sendNewRequest')}
          </BCButton>
        </ScreenFooter>
      )}
      <MediaViewer
        isVisible={selectedImageIndex !== undefined}
        closeModal={receipts.closeMediaViewer}
        imagesAndVideos={images}
        selectedIndex={selectedImageIndex}
        setSelectedIndex={receipts.setSelectedImageIndex}
        selectedMedia={images[selectedImageIndex ?? -1]?.url}
      />
    </>
  );
}

const statusColors: Readonly<Record<string, string>> = {
  accepted: themeColors.success,
  rejected: themeColors.red,
  canceled: themeColors.red,
  pending: themeColors.gray,
  draft: themeColors.gray,
};

const Fact = ({ icon, label, children }: { icon: GlyphName; label?: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={16} color={themeColors.gray} style={styles.icon} />
    <BCText style={styles.text}>
      {label && `${label} `}
      {children}
    </BCText>
  </View>
);

const styles = StyleSheet.create({
  column: { padding: 16 },
  card: { gap: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, textAlign: 'center' },
  text: { flex: 1 },
  number: { color: themeColors.main },
});
