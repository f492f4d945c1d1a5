import { readFileSync, writeFileSync } from 'node:fs';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

const WIDTH = 640;
const HEIGHT = 480;
const MARGIN = 40;
const FRAMES = 10;

/** Launch options that play a video file as the camera. The file is read again whenever the camera opens. */
export const cameraShowing = (file: string) => [
  '--use-fake-device-for-media-stream',
  `--use-file-for-fake-video-capture=${file}`,
  // Without a window nobody could allow the camera.
  '--use-fake-ui-for-media-stream',
];

/** Writes a film for the browser's fake camera: a code that holds still. */
const film = (format: 'QRCode' | 'ITF') => async (text: string, file: string) => {
  const wasmBinary = new Uint8Array(readFileSync('node_modules/zxing-wasm/dist/writer/zxing_writer.wasm')).buffer;
  prepareZXingModule({ overrides: { wasmBinary } });
  const { symbol } = await writeBarcode(text, { format, scale: 1, addQuietZones: false });
  const { width, height, data } = symbol;

  const dot = Math.floor(Math.min((WIDTH - 2 * MARGIN) / width, (HEIGHT - 2 * MARGIN) / height));
  const [left, top] = [(WIDTH - width * dot) >> 1, (HEIGHT - height * dot) >> 1];
  const light = Buffer.alloc(WIDTH * HEIGHT, 235);
  for (let y = 0; y < height * dot; y += 1) {
    for (let x = 0; x < width * dot; x += 1) {
      const isDark = data[Math.floor(y / dot) * width + Math.floor(x / dot)] === 0;
      if (isDark) light[(top + y) * WIDTH + left + x] = 16;
    }
  }
  const colour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const frame = [Buffer.from('FRAME\n'), light, colour];
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`);
  writeFileSync(file, Buffer.concat([header, ...Array(FRAMES).fill(frame).flat()]));
};

export const filmQrCode = film('QRCode');
export const filmBarCode = film('ITF');
