import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OnlinePicture, retryPictures } from './OnlinePicture.ios';

test('on iPhones, only a picture that failed is mounted anew', () => {
  const mounted = jest.fn();
  render(<OnlinePicture alt="Jean" source={{ uri: 'jean.jpg' }} ref={(image) => void (image && mounted())} />);
  act(retryPictures);
  expect(mounted).toHaveBeenCalledTimes(1);
  fireEvent(screen.getByLabelText('Jean'), 'error');
  act(retryPictures);
  expect(mounted).toHaveBeenCalledTimes(2);
  act(retryPictures);
  expect(mounted).toHaveBeenCalledTimes(2);
});
