/** In the browser the launch screen is part of the HTML page. */
export const keepLaunchScreen = () => {};

export const hideLaunchScreen = async () => {
  document.getElementById('launch')?.remove();
};
