/** The page brings its launch screen along, in its own HTML. */
export const keepLaunchScreen = () => {};

export const hideLaunchScreen = async () => {
  document.getElementById('launch')?.remove();
};
