import decodeQR from 'qr/decode.js';
import { useEffect, useImperativeHandle, useRef, useState, type FormEvent } from 'react';

import type { CameraProps } from './camera';

const QUALITY = 0.5;
const READ_EVERY = 150;
const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' } as const;
const aside = { position: 'absolute', bottom: '32%', left: '12%', right: '12%', color: 'white' } as const;
const field = { width: '100%', boxSizing: 'border-box', padding: 10, font: 'inherit' } as const;

type Picture = HTMLVideoElement | HTMLImageElement;

function draw(picture: Picture) {
  const canvas = document.createElement('canvas');
  const isFilm = picture instanceof HTMLVideoElement;
  canvas.width = isFilm ? picture.videoWidth : picture.naturalWidth;
  canvas.height = isFilm ? picture.videoHeight : picture.naturalHeight;
  canvas.getContext('2d')!.drawImage(picture, 0, 0);
  return canvas;
}

/** The text of the code in the picture, if there is one. */
function read(picture: Picture) {
  const canvas = draw(picture);
  try {
    return decodeQR(canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height));
  } catch {
    return undefined;
  }
}

// An async function, so that it fails by its promise: a page without a secure address has no `mediaDevices`.
async function openCamera(facing: 'back' | 'front') {
  const facingMode = facing === 'back' ? 'environment' : 'user';
  return navigator.mediaDevices.getUserMedia({ video: { facingMode, width: { ideal: 1280 } } });
}

/** The computer's camera, or a picture file where there is none. A code can be typed: the town has no stickers. */
export function Camera({ ref, facing = 'back', onReady, onCode }: CameraProps) {
  const picture = useRef<Picture>(null);
  const [file, setFile] = useState<string>();
  const [isMissing, setMissing] = useState(false);
  const latest = useRef({ onReady, onCode });
  useEffect(() => {
    latest.current = { onReady, onCode };
  });

  const look = () => {
    const text = latest.current.onCode && picture.current && read(picture.current);
    if (text) latest.current.onCode?.(text);
  };

  useEffect(() => {
    const opening = openCamera(facing);
    let isOpen = true;
    let timer: ReturnType<typeof setInterval>;
    opening
      .then(async (stream) => {
        const video = picture.current;
        if (!isOpen || !(video instanceof HTMLVideoElement)) return;
        video.srcObject = stream;
        await video.play();
        if (!isOpen) return;
        latest.current.onReady?.();
        timer = setInterval(look, READ_EVERY);
      })
      .catch(() => isOpen && setMissing(true));
    return () => {
      isOpen = false;
      clearInterval(timer);
      opening.then((stream) => stream.getTracks().forEach((track) => track.stop())).catch(() => {});
    };
  }, [facing]);

  useEffect(() => () => (file ? URL.revokeObjectURL(file) : undefined), [file]);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      if (!picture.current) throw new Error('No picture');
      const address = draw(picture.current).toDataURL('image/jpeg', QUALITY);
      return { uri: `${address}#photo.jpg`, base64: address.slice(address.indexOf(',') + 1) };
    },
  }));

  const show = () => {
    latest.current.onReady?.();
    look();
  };
  const type = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    onCode?.(String(new FormData(event.currentTarget).get('code')));
  };

  return (
    <>
      {!isMissing && <video ref={picture as never} style={fill} muted playsInline />}
      {file && <img ref={picture as never} src={file} alt="" style={fill} onLoad={show} />}
      <form style={aside} onSubmit={type}>
        {isMissing && (
          <input
            type="file"
            accept="image/*"
            capture="environment"
            aria-label="Picture"
            style={field}
            onChange={({ target }) => target.files?.[0] && setFile(URL.createObjectURL(target.files[0]))}
          />
        )}
        {onCode && <input name="code" placeholder="Code" aria-label="Code" style={field} />}
      </form>
    </>
  );
}
