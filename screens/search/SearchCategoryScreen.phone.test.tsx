import { openRoutes, openScreen, press } from '../../testing/openScreen';
import { watchBackKey } from '../../testing/watchBackKey';

test('the back key closes the catalogue, however deep the customer is in it', async () => {
  const pressBackKey = watchBackKey();
  await openScreen('SearchCategory');
  await press('Bricolage');
  await press('Ameublement');
  pressBackKey();
  expect(openRoutes()).toEqual(['Main']);
});
