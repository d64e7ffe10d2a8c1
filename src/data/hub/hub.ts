import { HubConnectionBuilder, LogLevel, type HubConnection } from '@microsoft/signalr';

import { AppConfig } from '../../core/appConfig';
import type { AppDispatch, AppThunk } from '../../store';
import { http } from '../client';
import { getRadarSearch } from './activeSearch';
import { radarCarIsFound, radarIsEnded } from './results';

const AGAIN_AFTER = 5000;
/** How a refused connection fails. Without a longer pause the app would try again twice a second. */
const REFUSED = /Status code '401'/;

const RADAR = 1;

interface Kind {
  /** The field of the payload that says what happened. */
  customKey: string;
  actions: Record<number, (text: string) => AppThunk<unknown>>;
}

const kinds: Record<number, Kind> = {
  [RADAR]: { customKey: 'RadarSearchStatusTypeId', actions: { 3: radarIsEnded, 5: radarCarIsFound } },
};

let current: HubConnection | undefined;

/** The ids of messages dealt with: after a lost connection the server may send them again. */
const handled = new Set<unknown>();

const header = (name: string) => String(http.defaults.headers.common[name] ?? '');

/** A message that makes no sense is acknowledged too, or it would come for ever. */
function handle(text: string, hub: HubConnection, dispatch: AppDispatch) {
  const { MessageId, SignalRImplementationTypeId, Payload } = JSON.parse(text);
  hub.invoke('AppToServer', JSON.stringify({ MessageId })).catch((error) => console.warn('No acknowledgement', error));
  const kind = kinds[SignalRImplementationTypeId];
  if (!kind || (MessageId && handled.has(MessageId))) return;
  handled.add(MessageId);
  const action = kind.actions[JSON.parse(Payload)[kind.customKey]];
  if (action) dispatch(action(text));
}

async function disconnect() {
  const old = current;
  // First, or the connection's own handler would start it again.
  current = undefined;
  await old?.stop();
}

/** Ends the connection for good; tests would never finish with an open one. */
export async function closeHub() {
  handled.clear();
  await disconnect();
}

/**
 * Opens the connection over which the server calls the phone, for the customer who has just signed in. There is one at
 * a time, and each time it is made it carries the newest tokens.
 */
export async function signalrInit(dispatch: AppDispatch, address = AppConfig.hubUrl, delay?: number) {
  await disconnect();
  const hub = new HubConnectionBuilder()
    .withUrl(address, {
      headers: {
        get 'x-token'() {
          return header('x-Token');
        },
        get env() {
          return header('env');
        },
      },
    })
    .configureLogging(LogLevel.None)
    .withAutomaticReconnect({
      nextRetryDelayInMilliseconds: ({ retryReason }) =>
        delay ?? (REFUSED.test(retryReason.message) ? AGAIN_AFTER : Math.random() * 1000),
    })
    .build();
  current = hub;
  if (!header('env') || !header('x-Token')) return;

  const start = async (): Promise<void> => {
    if (current !== hub) return;
    await hub.start().catch((error) => {
      console.warn('No connection to the hub yet', error);
      setTimeout(start, AGAIN_AFTER);
    });
  };
  hub.on('SignalRPostAction', (text: string) => {
    try {
      handle(text, hub, dispatch);
    } catch (error) {
      console.warn('A message of the hub can’t be read', error);
    }
  });
  // Messages that were missed don't come again, so the app asks.
  hub.onreconnected(() => void dispatch(getRadarSearch()));
  hub.onclose(() => void start());
  await start();
}
