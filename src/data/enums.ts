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

let loading: Promise<ServerEnums> | undefined;

/** The server's enumerations, asked for once; after a failure or an empty answer the next caller asks again. */
export async function getEnums(): Promise<ServerEnums> {
  loading ??= ask<ServerEnums>('GET', '/Global/GetEnums');
  const own = loading;
  const enums = await own.catch(() => undefined);
  if (!enums?.length && loading === own) loading = undefined;
  return own;
}

export async function getEnumByType(enumName: string): Promise<EnumValue[]> {
  const group = (await getEnums())[0]?.allEnums?.find((one) => one.enumName === enumName);
  if (!group) throw new Error(`The server has no enumeration "${enumName}"`);
  return group.values;
}

export const typeById = async (enumName: string, id: unknown) =>
  (await getEnumByType(enumName)).find((value) => value.id === id);
