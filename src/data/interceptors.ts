import { isAxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { Actions } from '../navigation/service';
import { logEvent } from '../platform/analytics';
import { storage } from '../platform/storage';
import { dispatch, getState, OfflineActionTypes as Offline } from '../store';
import { isBleRideStored } from './bleRide';
import { http, isStageServer, maskedUrl } from './client';

/** Requests that are reported to analytics, under the first of these texts that their address contains. */
const CRITICAL = [
  '/UnLockDoor',
  '/LockDoor',
  '/EndReservation',
  '/Reservations/Create',
  '/CheckEndReservation',
  '/CheckCreateReservation',
  '/Vehicles/GetCarsv2?projectType=5',
  '/5/Arrived',
  '/Damage/Approve',
  '/5/StopOver',
  '/5/Cancel?CancelReason=',
  '/5/Update?carId=',
  '/PurchaseWaiver',
  '/GetWaiverOffer',
];

/** Where the phone keeps the id that joins all events of one attempt to reserve; a tap on a one-way car writes it. */
export const ATTEMPT_ID = 'a2b_reservation_uid';

/** The offline screen is offered after so many lost requests in a row. */
const LOST_BEFORE_POPUP = 2;

const OFFLINE_SCREEN = 'OfflineScreen';

type Request = InternalAxiosRequestConfig;

const descriptionOf = (url: string) =>
  url.includes('Image') ? undefined : CRITICAL.find((fragment) => url.includes(fragment));

async function report(event: string, { url = '', headers, data }: Request, response?: AxiosResponse) {
  const customer = headers.get('x-Customer');
  const description = descriptionOf(url);
  if (!customer || !description) return;
  const uid = await storage.getItem(ATTEMPT_ID);
  if (!uid) return;
  await logEvent(event, {
    event_type: event,
    x_Customer: String(customer),
    url_description: maskedUrl(url.split('/api/')[1] ?? url) || 'no url',
    event_description_client: description,
    timestamp: 'no timestamp',
    isStage: isStageServer(),
    uid,
    ...(response &&
      response.status !== 200 && { status: response.status, data: JSON.stringify(response.data || data) }),
  });
}

/** Analytics never hold up a request. */
const tell = (...facts: Parameters<typeof report>) => {
  report(...facts).catch((error: unknown) => console.warn('Not reported', error));
};

let isFirstFailure = true;
let lostRequests = 0;

async function offerOfflineScreen() {
  if (!(await isBleRideStored()) || getState().offline.isPopupOpenedOnce) return;
  lostRequests += 1;
  if (lostRequests < LOST_BEFORE_POPUP) return;
  lostRequests = 0;
  if (Actions.currentScene() !== OFFLINE_SCREEN) dispatch({ type: Offline.OPEN_OFFLINE_POPUP });
}

async function handleLostRequest() {
  if (!isFirstFailure) {
    offerOfflineScreen().catch((error: unknown) => console.warn('No way to the offline screen', error));
    return;
  }
  const isRideStored = await isBleRideStored().catch(() => false);
  isFirstFailure = false;
  if (isRideStored) Actions[OFFLINE_SCREEN]({ isBleUseScreen: true });
}

function answeredWell(response: AxiosResponse) {
  tell('api_response', response.config, response);
  isFirstFailure = false;
  // The slice is at rest most of the time: no need to draw anything again.
  if (Object.values(getState().offline).some(Boolean)) dispatch({ type: Offline.RESET_STATE });
  return response;
}

async function failed(error: unknown) {
  if (isAxiosError(error) && error.response) tell('api_response_error', error.response.config, error.response);
  if ((error as Error)?.message !== 'Network Error') throw error;
  await handleLostRequest();
  return { data: {} } as AxiosResponse;
}

/**
 * Watches the requests of the shared client. One that the network lost is answered with an empty record, which the
 * look-ups live with; while a ride can go on by Bluetooth it leads to the offline screen.
 */
export function startLogNetwork() {
  http.interceptors.request.use((request) => {
    tell('api_request', request);
    return request;
  });
  http.interceptors.response.use(answeredWell, failed);
}
