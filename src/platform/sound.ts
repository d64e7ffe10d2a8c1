import { createAudioPlayer, type AudioPlayer } from 'expo-audio';

let player: AudioPlayer | undefined;

/** The beep of a car that opens. */
export function playCarOpenBeep() {
  player ??= createAudioPlayer(require('../../assets/sounds/car_open_beep.mp3'));
  player.seekTo(0).catch(() => undefined);
  player.play();
}
