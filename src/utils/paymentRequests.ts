import type { PaymentRequestItem } from '../services/projects';

type Amount = Partial<Pick<PaymentRequestItem, 'quantity' | 'unitPrice'>>;

export const amountOf = ({ quantity, unitPrice }: Amount) => Number(quantity ?? 0) * Number(unitPrice ?? 0);

export const totalOf = (items: readonly Amount[]) => items.reduce((sum, item) => sum + amountOf(item), 0);

/** Returns the text after the last dot, or all of it if there is none. */
export const getFileExtension = (address?: string | null) => address?.split('.').at(-1) ?? '';

/** Returns the name of a file on the server. For other addresses, returns the text before the first dot. */
export const getFileName = (address?: string | null) =>
  (address?.includes('http') ? address.split('/').at(-1) : address?.split('.')[0]) ?? '';

export const isPdf = (address?: string | null) => getFileExtension(address).toLowerCase() === 'pdf';

/** Returns a safe file name. The address comes from another user, and must not lead to another folder. */
export const localNameOf = (address: string) =>
  getFileName(address)
    .replace(/[^A-Za-z0-9.\-_]/g, '_')
    .replace(/^\.+/, '_');
