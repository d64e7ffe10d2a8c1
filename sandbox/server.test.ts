import axios from 'axios';
import { startOperator, type Operator } from './server';

let operator: Operator;

beforeEach(async () => {
  operator = await startOperator();
});
afterEach(() => operator.close());

it('sends texts once and says 201 to those who have them', async () => {
  const ask = (version: number) =>
    axios.post(`${operator.url}/api/v1/operator/getAll`, { language: 'he', version });
  const first = await ask(0);
  expect(first).toMatchObject({ status: 200, data: { operatorAPIUrl: operator.url } });
  expect(first.data.translations).toBeDefined();
  const second = await ask(first.data.version);
  expect(second.status).toBe(201);
  expect(second.data).not.toHaveProperty('translations');
});
