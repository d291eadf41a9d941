import type { PaymentRequestItem } from '../services/projects';

type Amount = Partial<Pick<PaymentRequestItem, 'quantity' | 'unitPrice'>>;

export const amountOf = ({ quantity, unitPrice }: Amount) => Number(quantity ?? 0) * Number(unitPrice ?? 0);

export const totalOf = (items: readonly Amount[]) => items.reduce((sum, item) => sum + amountOf(item), 0);

/** What stands after the last dot of a file's address; without a dot all of it. */
export const getFileExtension = (address?: string | null) => address?.split('.').at(-1) ?? '';

/** The name of a stored file with its ending, or of one on this device without. */
export const getFileName = (address?: string | null) =>
  (address?.includes('http') ? address.split('/').at(-1) : address?.split('.')[0]) ?? '';

export const isPdf = (address?: string | null) => getFileExtension(address) === 'pdf';

/** The address is somebody else's: on this device it may name nothing but a file. */
export const localNameOf = (address: string) =>
  getFileName(address)
    .replace(/[^A-Za-z0-9.\-_]/g, '_')
    .replace(/^\.+/, '_');
