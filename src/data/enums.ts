import { list, record, text } from '../core/kinds';
import type { EnumValue } from '../store/records';
import { ask } from './api/call';

export const EnumsTypes = {
  carModel: 'CarModel',
  carCategory: 'CarCategory',
  creditCardCompanyType: 'CreditCardCompanyType',
  pricePlan: 'PricePlan',
  carOptions: 'CarOptionType',
  reservationStatus: 'ReservationStatus',
  fuelType: 'GeneralFuelType',
} as const;

type ServerEnums = { allEnums: { enumName: string; values: EnumValue[] }[] }[];

const enumsKind = list(record({ allEnums: list(record({ enumName: text, values: list(record({})) })) }));

async function load() {
  const enums = enumsKind(await ask('GET', '/Global/GetEnums')) as ServerEnums | undefined;
  if (!enums) throw new Error('The server’s enumerations are no list');
  return enums;
}

let loading: Promise<ServerEnums> | undefined;

/** Their names are in one language. */
export const forgetEnums = () => {
  loading = undefined;
};

/** The server's enumerations, asked for once; without any, the next caller asks again. */
export async function getEnums(): Promise<ServerEnums> {
  loading ??= load();
  const own = loading;
  const enums = await own.catch(() => undefined);
  if (!enums?.[0]?.allEnums && loading === own) loading = undefined;
  return own;
}

export async function getEnumByType(enumName: string): Promise<EnumValue[]> {
  const group = (await getEnums())[0]?.allEnums?.find((one) => one.enumName === enumName);
  if (!group) throw new Error(`The server has no enumeration "${enumName}"`);
  return group.values;
}

export const typeById = async (enumName: string, id: unknown) =>
  (await getEnumByType(enumName)).find((value) => value.id === id);
