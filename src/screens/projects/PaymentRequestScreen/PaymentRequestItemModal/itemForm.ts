import { z } from 'zod';
import type { PaymentRequestItem } from '../../../../services/projects';

const text = (key: string) => `newExpenseRequestModal.${key}`;
const amount = (key: string) => z.coerce.number({ error: text(key) });

/** The error messages are translation keys. */
export const PaymentRequestItemFormSchema = z.object({
  title: z.string().min(1, text('step1.title.error')),
  description: z.string().min(1, text('step1.description.error')),
  quantity: amount('quantityError').min(1, text('quantityError')),
  unitPrice: amount('step1.amount.error').min(1, text('step1.amount.priceLow')),
});

export type ItemValues = Omit<PaymentRequestItem, 'index'>;

/** Schema of the draft on the device. */
export const keptItem = z.object({
  title: z.string(),
  description: z.string(),
  quantity: z.number(),
  unitPrice: z.union([z.number(), z.string()]),
});

export const isSameItem = (one: ItemValues, other: ItemValues) =>
  one.title === other.title &&
  one.description === other.description &&
  Number(one.quantity) === Number(other.quantity) &&
  Number(one.unitPrice) === Number(other.unitPrice);

export const defaultValues: ItemValues = { title: '', description: '', quantity: 1, unitPrice: 0 };

export const paymentRequestItemFormTestsIds = {
  INCREASE_QUANTITY_BUTTON: 'payment-request-item-form-increase-quantity-button',
  DECREASE_QUANTITY_BUTTON: 'payment-request-item-form-decrease-quantity-button',
  QUANTITY_INPUT: 'payment-request-item-form-quantity-input',
  UNIT_PRICE_INPUT: 'payment-request-item-form-unit-price-input',
};
