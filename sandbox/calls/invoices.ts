import { refuse, text, type Calls } from '../call';
import { REFUSED } from '../refusals';
import { invoicesOf } from '../world/books';
import { pdf } from '../world/pdf';

const dayOf = (date: unknown) => text(date).slice(0, 10);

export const calls: Calls = {
  'GET /Billing/GetInvoiceList': ({ world, customer, query }) => {
    const all = invoicesOf(world, customer);
    const invoiceList = all.filter(({ toDate }) => dayOf(query.from) <= toDate && toDate <= dayOf(query.to));
    return {
      joinedDate: `${all.at(-1)?.toDate.slice(0, 7) ?? world.date().slice(0, 7)}-01T00:00:00`,
      invoiceList: invoiceList.map(({ invoiceNumber, toDate, amount }) => ({
        invoiceNumber,
        toDate,
        amount: amount.toFixed(2),
      })),
    };
  },

  'GET /Billing/GetInvoiceItem': ({ world, customer, query }) => {
    const found = invoicesOf(world, customer).find(({ invoiceNumber }) => invoiceNumber === query.InvoiceNumber);
    if (!found) return refuse(REFUSED.noInvoice);
    const { invoiceNumber, toDate, lines, amount } = found;
    return pdf([`Invoice ${invoiceNumber}`, toDate, '', ...lines, '', `Total: ${amount.toFixed(2)}`]);
  },
};
