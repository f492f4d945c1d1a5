import { readFileSync, writeFileSync } from 'node:fs';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

const WIDTH = 640;
const HEIGHT = 480;
const FRAMES = 10;

/** Writes a film for the browser's fake camera: a QR code that holds still. */
export const filmQrCode = async (text: string, file: string) => {
  const wasmBinary = new Uint8Array(readFileSync('node_modules/zxing-wasm/dist/writer/zxing_writer.wasm')).buffer;
  prepareZXingModule({ overrides: { wasmBinary } });
  const { symbol } = await writeBarcode(text, { format: 'QRCode', scale: 1, addQuietZones: false });
  const { width: side, data } = symbol;

  const dot = Math.floor((HEIGHT - 80) / side);
  const [left, top] = [(WIDTH - side * dot) >> 1, (HEIGHT - side * dot) >> 1];
  const light = Buffer.alloc(WIDTH * HEIGHT, 235);
  for (let y = 0; y < side * dot; y += 1) {
    for (let x = 0; x < side * dot; x += 1) {
      const isDark = data[Math.floor(y / dot) * side + Math.floor(x / dot)] === 0;
      if (isDark) light[(top + y) * WIDTH + left + x] = 16;
    }
  }
  const colour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const frame = [Buffer.from('FRAME\n'), light, colour];
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`);
  writeFileSync(file, Buffer.concat([header, ...Array(FRAMES).fill(frame).flat()]));
};
