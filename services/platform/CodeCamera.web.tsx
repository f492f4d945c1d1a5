import { useEffect, useEffectEvent, useRef } from 'react';
import decoder from 'zxing-wasm/reader/zxing_reader.wasm';
import type * as phone from './CodeCamera';

const formats = { qr: 'qr_code', itf: 'itf' } as const;
const PAUSE = 150;
const overrides = { locateFile: () => decoder };

/** Browsers' built-in detectors are missing or lack formats. This one is loaded when a camera first opens. */
const loadReader = async (kind: keyof typeof formats) => {
  const { BarcodeDetector, prepareZXingModule } = await import('barcode-detector/ponyfill');
  await prepareZXingModule({ overrides, fireImmediately: true });
  return new BarcodeDetector({ formats: [formats[kind]] });
};

/** Thin bars need more than the browser's default width of 640 pixels. */
const openCamera = () =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } },
  });

const wasRefused = (error: unknown) => error instanceof DOMException && error.name === 'NotAllowedError';

export const CodeCamera: typeof phone.CodeCamera = ({ kind, onRead, onFailure }) => {
  const video = useRef<HTMLVideoElement>(null);
  const read = useEffectEvent(async (reader: Awaited<ReturnType<typeof loadReader>>) => {
    const picture = video.current;
    if (!onRead || !picture || picture.readyState < picture.HAVE_CURRENT_DATA) return;
    const [code] = await reader.detect(picture);
    if (code) onRead(code.rawValue);
  });
  const fail = useEffectEvent(onFailure);

  useEffect(() => {
    let closed = false;
    let stream: MediaStream | undefined;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };

    const run = async () => {
      stream = await openCamera();
      if (closed) return stop();
      if (video.current) video.current.srcObject = stream;
      const reader = await loadReader(kind);
      while (!closed) {
        await read(reader);
        await new Promise((resolve) => setTimeout(resolve, PAUSE));
      }
    };
    run().catch((error) => {
      stop();
      if (!closed) fail(wasRefused(error) ? 'refused' : 'unavailable');
    });

    return () => {
      closed = true;
      stop();
    };
  }, [kind]);

  return <video ref={video} autoPlay muted playsInline style={{ width: '100%', height: '100%', objectFit: 'cover' }} />;
};
