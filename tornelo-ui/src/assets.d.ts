declare module '*.ttf' {
  const font: number;
  export default font;
}
declare module '*.png' {
  const picture: number;
  export default picture;
}
