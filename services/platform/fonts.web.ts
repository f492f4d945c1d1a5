/** Not expo-font, which forces layout after layout to detect that a font has loaded. */
export const loadFonts = async (fonts: Record<string, string | number>) => {
  const faces = Object.entries(fonts).map(([family, address]) => new FontFace(family, `url("${address}")`));
  for (const face of faces) document.fonts.add(face);
  await Promise.all(faces.map((face) => face.load()));
};
