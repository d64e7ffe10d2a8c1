import { NoAnswerError } from '../../core/noAnswer';
import type { FlowState } from '../../store/records';
import { DamageReportApi } from '../api/damageReportApi';
import type { Photo } from '../api/reservationApi';
import { refresh } from '../tripState/afterChange';
import { sendChange } from '../tripState/lostChanges';
import { asCustomer } from '../tripState/relogin';
import type { Id } from '../types';

export interface NewDamage {
  image?: Photo | null;
  carID: Id;
  projectID: Id;
  reservation: Id;
  description: string;
  vType?: number;
}

/** The last damage whose photo the server has, but perhaps not the rest. */
let unfinished: { image?: Photo | null; address: string; isLost: boolean } | undefined;

const readList = (...vehicle: Parameters<typeof DamageReportApi.getCarDamagesReportV2>) =>
  asCustomer(() => DamageReportApi.getCarDamagesReportV2(...vehicle));

const isPassed = (id: Id) => (trips: FlowState[]) =>
  trips.find(({ reservationId }) => String(reservationId) === String(id))?.passStatus?.isPassDamage || undefined;

export const DamageRepository = {
  /** The known damages, the newest first. */
  getCarDamageReportV2: async (...vehicle: Parameters<typeof readList>) => [...(await readList(...vehicle))].reverse(),

  /**
   * Reports a damage. After a lost answer it sends neither the photo again, nor a damage that the list shows by now.
   */
  async applyNewDamageV2({ image, carID, projectID, reservation, description, vType }: NewDamage) {
    const last = unfinished?.image === image ? unfinished : undefined;
    const imageData = image?.base64;
    const photo = imageData && { reservation, carID, projectID, imageData };
    const address = last?.address ?? (photo ? await asCustomer(() => DamageReportApi.uploadImage(photo)) : '');
    if (last?.isLost && address) {
      const list = await readList(carID, reservation, projectID, vType);
      if (list.some(({ imageUrl }) => imageUrl === address)) return true;
    }
    const damage = {
      projectID,
      carId: carID,
      reservationId: reservation,
      description,
      imagesUrl: address ? [address] : null,
    };
    try {
      const answer = await asCustomer(() => DamageReportApi.applyNewDamageV2(damage));
      unfinished = undefined;
      return answer;
    } catch (error) {
      unfinished = { image, address, isLost: error instanceof NoAnswerError };
      throw error;
    }
  },

  /** Confirms the known damages, so that the ride may begin. The new trip state comes by itself. */
  async confirmDamagesReportV2(carId: Id, reservationId: Id, projectId: Id, _vType?: number) {
    const answer = await sendChange(
      `approve ${reservationId}`,
      () => DamageReportApi.confirmDamagesReportV2(carId, reservationId, projectId),
      isPassed(reservationId),
    );
    refresh();
    return answer;
  },
};
