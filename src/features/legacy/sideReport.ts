import { asCustomer } from '../../data';
import { change } from '../../data/api/call';
import { DamageReportApi } from '../../data/api/damageReportApi';

/** The first report of a new damage, which named the side of the car and the place on it. */
interface SideReport {
  image?: { base64?: string } | null;
  carID: number;
  projectID: number;
  reservation: number;
  side: number;
  area: number;
  type: number;
  description: string;
}

const BY_CUSTOMER = 0;
const NO_PHOTO = 1;

async function upload({ image, carID, projectID, reservation }: SideReport) {
  const imageData = image?.base64;
  if (!imageData) return null;
  try {
    const address = await asCustomer(() => DamageReportApi.uploadImage({ reservation, carID, projectID, imageData }));
    return address ? [address] : null;
  } catch (error) {
    throw { code: NO_PHOTO, error };
  }
}

export async function applyReport(report: SideReport) {
  const imagesUrl = await upload(report);
  const { projectID, carID: carId, reservation: reservationId, side, area, type, description } = report;
  return asCustomer(() =>
    change('PUT', '/Damage/Create', {
      projectID,
      carId,
      reservationId,
      reportOrigin: BY_CUSTOMER,
      carSide: side,
      carSideZone: area,
      damageType: type,
      description,
      imagesUrl,
    }),
  );
}

interface DamageType {
  id: number;
  damageTypeName: { text: string }[];
  imageUrl1: string;
}

export const mappingDamageTypes = (types: DamageType[]) =>
  types.map(({ id, damageTypeName, imageUrl1 }) => ({ id, text: damageTypeName[1]?.text, imageUrl: imageUrl1 }));

export const mappingDamageCarSides = <Side extends { id: number }>(array: Side[]) => ({
  map: Object.fromEntries(array.map((side) => [side.id, side])),
  array,
});
