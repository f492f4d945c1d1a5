const QUALITY = 0.6;
/** An area, not a side: a long screenshot stays legible. */
const MOST_PIXELS = 4_000_000;
/** Weaker protections change a colour by one or two, which no photo shows. */
const ALMOST_WHITE = 250;

/** For browsers, which hand out the camera's own file. On phones the picker has compressed it already. */
export const compressPhoto = async (uri: string) => {
  const image = new Image();
  // `image.decode()` refuses the largest photos.
  await new Promise((resolve, reject) => {
    image.onload = resolve;
    image.onerror = () => reject(new Error('Not a picture'));
    image.src = uri;
  });
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (image.width * image.height)));
  const canvas = document.createElement('canvas');
  canvas.width = image.width * scale;
  canvas.height = image.height * scale;
  const context = canvas.getContext('2d')!;
  // A JPEG has no transparency: it would turn black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  // Some browsers give back noise, against fingerprinting: there the photo is sent as it is.
  const [red = 0, green = 0, blue = 0] = context.getImageData(0, 0, 1, 1).data;
  if (Math.min(red, green, blue) < ALMOST_WHITE) return (await fetch(uri)).blob();
  context.drawImage(image, 0, 0, canvas.width, canvas.height);
  return new Promise<Blob>((resolve, reject) => {
    canvas.toBlob((photo) => (photo ? resolve(photo) : reject(new Error('An empty picture'))), 'image/jpeg', QUALITY);
  });
};
