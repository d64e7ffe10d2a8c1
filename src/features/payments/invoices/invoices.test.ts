import { getCurrent } from '../../../core/clock';
import { scriptedApp, until } from '../../../data/scripted/app';
import { scripted } from '../../../platform/scripted';
import { dispatch, getState } from '../../../store';
import { clearFilters, dateChange, downLoadInvoice, getInvoices, leaveInvoices, openInvoices } from './invoices';

const app = scriptedApp();
const shown = () => getState().InvoicesReducer;

beforeEach(async () => {
  await app.enter(app.maya);
  dispatch(clearFilters());
  await dispatch(getInvoices(shown().startDate, shown().endDate, true));
});

it('changes nothing on the page for a period without an answer', async () => {
  const before = shown();
  expect(before.invoiceList.length).toBeGreaterThan(5);
  app.operator.fail({ call: 'GetInvoiceList', kind: 'cutBefore' });
  await dispatch(dateChange(new Date(2020, 0, 1), new Date(2020, 0, 31), true));
  expect(shown()).toEqual(before);
  expect(app.told).toHaveLength(1);
});

it('opens with the year until now, and never with a month’s invoices under its title', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30 * 24 * 3_600_000);
  await dispatch(openInvoices());
  expect(shown().endDate).toEqual(getCurrent());
  const year = shown().invoiceList;

  app.operator.fail({ call: 'GetInvoiceList', kind: 'cutBefore' });
  await dispatch(openInvoices());
  expect(shown().invoiceList).toEqual(year);

  await dispatch(dateChange(new Date(2020, 0, 1), new Date(2020, 0, 31), true));
  dispatch(clearFilters());
  app.operator.fail({ call: 'GetInvoiceList', kind: 'cutBefore' });
  await dispatch(openInvoices());
  expect(shown().invoiceList).toEqual([]);
});

it('shows the later of two periods, whichever answer comes first', async () => {
  app.operator.fail({ call: 'GetInvoiceList', kind: 'delay', milliseconds: 200 });
  const first = dispatch(dateChange(shown().startDate, shown().endDate, true));
  await Promise.all([first, dispatch(dateChange(new Date(2020, 0, 1), new Date(2020, 0, 31), true))]);
  expect([shown().invoiceList.length, shown().startDate.getFullYear(), shown().isLoading]).toEqual([0, 2020, false]);
});

it('opens an invoice, but not over the page that its customer has gone to', async () => {
  const number = shown().invoiceList[0].invoiceNumber!;
  await dispatch(downLoadInvoice(number));
  expect(scripted.documents).toEqual([`Invoice-${number}.pdf`]);
  app.operator.fail({ call: 'GetInvoiceItem', kind: 'delay', milliseconds: 200 });
  const late = dispatch(downLoadInvoice(number));
  await until(() => app.count('/Billing/GetInvoiceItem') === 2);
  dispatch(leaveInvoices());
  await late;
  expect([scripted.documents.length, shown().isDownLoading]).toEqual([1, false]);
});
