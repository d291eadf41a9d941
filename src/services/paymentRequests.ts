import { appendFile } from '../platform/formFile';
import { getFileExtension } from '../utils/paymentRequests';
import { http, path, UPLOAD_TIMEOUT } from './http';
import type { PaymentRequest, PaymentRequestItem } from './projects';

/** Items and receipts collected so far. The server may store more fields than the app knows. */
export type PaymentDraft = NonNullable<PaymentRequest['draft']>;

/** Receipt or photo on this device. `name` is needed if the URI doesn't show the file type. */
export type NewFile = { uri: string; mimeType?: string; name?: string; isFromCamera?: boolean };

/** The app only creates requests of this type. */
const REIMBURSEMENT_TYPE_ID = 1;

/** Returns the stored draft, with the URLs of all its files. */
export async function savePaymentDraft(assignmentId: number, draft: PaymentDraft, files: readonly NewFile[] = []): Promise<PaymentDraft> {
  const form = new FormData();
  for (const [i, file] of files.entries()) {
    const { uri, mimeType: type = 'image/jpeg' } = file;
    const name = `payment_request_${assignmentId}_${Date.now()}_${i}.${endingOf(file)}`;
    await appendFile(form, 'files[]', { uri, type, name });
  }
  form.append('assignmentId', String(assignmentId));
  form.append('typeId', String(REIMBURSEMENT_TYPE_ID));
  form.append('draft', JSON.stringify(draft));
  const { data } = await http.postForm<{ data: { draft: PaymentDraft } }>('/api/3.0/contractor/payment-requests/draft', form, {
    answer: 'record',
    timeout: UPLOAD_TIMEOUT,
  });
  return data.data.draft;
}

/** The name of a document may have no extension, and neither has the URI of a photo in a browser. */
const endingOf = ({ uri, name = uri, mimeType }: NewFile) => {
  if (mimeType === 'application/pdf') return 'pdf';
  return name.startsWith('blob:') ? 'jpg' : getFileExtension(name);
};

type Sent = { items: readonly PaymentRequestItem[]; files: readonly string[] };

/** Sends the request to the customer. The caller shows failures. */
export async function sendPaymentRequest(assignmentId: number, { items, files }: Sent): Promise<void> {
  const body = { assignmentId, typeId: REIMBURSEMENT_TYPE_ID, items, files };
  await http.post('/api/3.0/contractor/payment-requests/save', body, { errorHandle: false });
}

export async function cancelPaymentRequest(id: number): Promise<void> {
  await http.post(path`/api/3.0/contractor/payment-requests/cancel/${id}`);
}
