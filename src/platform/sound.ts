import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';

/** Otherwise an iPhone stops the customer's music for the beep. */
const mixing = setAudioModeAsync({ interruptionMode: 'mixWithOthers', playsInSilentMode: false }).catch(console.warn);

let player: AudioPlayer | undefined;

/** The beep of a car that opens. */
export function playCarOpenBeep() {
  player ??= createAudioPlayer(require('../../assets/sounds/car_open_beep.mp3'));
  player.seekTo(0).catch(() => undefined);
  mixing.then(() => player?.play());
}
