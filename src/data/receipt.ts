import { path, withQuery } from './api/call';
import { answered, http } from './client';
import { asCustomer } from './tripState/relogin';
import type { Id } from './types';

const PDF = '%PDF';

const asText = (bytes: ArrayBuffer) => String.fromCharCode(...new Uint8Array(bytes));

/**
 * This call gets bytes, also for a refusal: reads the refusal's number, so that the customer can be told the reason.
 */
function withReadCode(error: any) {
  if (error?.response?.data instanceof ArrayBuffer) error.response.data = Number(asText(error.response.data));
  return error;
}

const getPdf = (url: string): Promise<Uint8Array> =>
  asCustomer(async () => {
    const { data, status } = await answered(http.get<ArrayBuffer>(url, { responseType: 'arraybuffer' })).catch(
      (error) => {
        throw withReadCode(error);
      },
    );
    const bytes = new Uint8Array(data);
    if (status !== 200 || asText(data.slice(0, PDF.length)) !== PDF) throw new Error('The answer is no PDF');
    return bytes;
  });

/** The receipt of a ride as a PDF. All rides have theirs under the same project. */
export const getReceipt = (id: Id) => getPdf(path`/Reservations/${id}/1/BillingReceipt`);

export const getInvoicePdf = (number: Id) => getPdf(withQuery('/Billing/GetInvoiceItem', { InvoiceNumber: number }));
